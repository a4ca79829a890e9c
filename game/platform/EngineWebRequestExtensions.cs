/*
 * Sends a prepared HTTP request and returns the answer's text, turning an error status, a failed
 * connection or a timeout into one exception type that callers can tell apart by its code. The
 * JSON overload only prepares the body and then goes through the plain one.
 */
namespace Services;

/// <summary>`Code` is the HTTP status, or 0 when there was no answer.</summary>
public sealed class EngineWebRequestException(string message, long code) : Exception(message)
{
    public long Code => code;
}

public static class EngineWebRequestExtensions
{
    /// <summary>Sends the request, and gives the answer's text.</summary>
    public static async Task<string> AsTask(this HttpRequestMessage request, HttpClient client)
    {
        try
        {
            using var response = await client.SendAsync(request);
            var text = await response.Content.ReadAsStringAsync();
            if (response.IsSuccessStatusCode) return text;
            // Passes the filter below untouched, so the real status is kept.
            throw new EngineWebRequestException(
                $"HTTP {(int)response.StatusCode} {response.ReasonPhrase}\n{text}", (long)response.StatusCode);
        }
        catch (Exception e) when (e is HttpRequestException or TaskCanceledException)
        {
            // HttpClient reports its timeout as TaskCanceledException, so that too ends up as code
            // 0.
            throw new EngineWebRequestException($"{e.Message}\n", 0);
        }
    }

    /// <summary>The same with a JSON body.</summary>
    public static async Task<string> AsTask(this HttpRequestMessage request, HttpClient client, string? content)
    {
        if (content != null && request.Content != null) throw new InvalidOperationException("uploadHandler can't has value");
        // Without any content an empty body is sent. Content already set on the request is kept,
        // but its type is still replaced by JSON below.
        request.Content ??= new StringContent(content ?? "");
        request.Content.Headers.ContentType = new("application/json");
        return await request.AsTask(client);
    }
}
