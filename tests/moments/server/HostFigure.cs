/*
 * Starts a host process, holds it to two cores and measures it from outside with many Callers at
 * once. PutUnderLoad signs everybody in, lets Rate time sign-ins, uploads and increments one after
 * another, and ends with Chat, where a few callers speak and all of them listen. The order
 * matters: the sign-ins come first, because the later steps use those callers, and the first of
 * them join a group before they score.
 */
using System.Collections.Concurrent;
using System.Diagnostics;
using System.Globalization;
using System.Security.Cryptography;

namespace Moments;

/// <summary>How many calls a real host answers on two cores, under load from this machine.</summary>
sealed class HostFigure : Figure
{
    const int Callers = 32, Listeners = 500, Messages = 40;

    public override void Measure(string content)
    {
        using var host = new HostProcess(RealGame.Build("host"));
        // `-a` is for all threads, because each has its own choice of cores, and hands it on to those that it starts.
        if (OperatingSystem.IsLinux())
            Process.Start(new ProcessStartInfo("taskset", $"-a -p 3 {host.Process.Id}") { RedirectStandardOutput = true })!.WaitForExit();
        else if (OperatingSystem.IsWindows()) host.Process.ProcessorAffinity = 3;
        // Measure is synchronous, so it blocks until the load is done, and the host is disposed
        // only then.
        Task.Run(() => PutUnderLoad(host)).Wait();
    }

    static async Task PutUnderLoad(HostProcess host)
    {
        var callers = await Task.WhenAll(Enumerable.Range(0, Listeners).Select(_ => Caller.SignIn(host.Invoker)));
        await Task.WhenAll(callers.Take(Callers).Select(caller => caller.Join()));
        // 50,000 bytes make 100,000 hex digits; random ones, so that they hardly compress.
        var save = Convert.ToHexString(RandomNumberGenerator.GetBytes(50_000));
        long number = 0L;

        await Rate("sign-ins", 150, _ => Caller.SignIn(host.Invoker));
        // The callers share one counter from several threads, hence Interlocked; each caller's own
        // numbers only rise.
        await Rate("uploads of 100 KB", 30, caller => caller.Save(Interlocked.Increment(ref number), save));
        await Rate("increments", 250, caller => caller.Score(1));
        await Chat(callers);

        async Task Rate(string name, int each, Func<Caller, Task> call)
        {
            // Callers run side by side, but each awaits its own calls in turn, so at most 32 are
            // under way at once. For sign-ins a round is 32 * 150 = 4800 calls.
            Task Round() => Task.WhenAll(callers.Take(Callers).Select(async caller =>
            {
                for (int i = 0; i < each; i++) await call(caller);
            }));
            // An unmeasured round first, so that compiling and first-time work stay out of the
            // figure.
            await Round();
            var busy = host.Process.TotalProcessorTime;
            var clock = Stopwatch.StartNew();
            await Round();
            int calls = Callers * each;
            var used = host.Process.TotalProcessorTime - busy;
            Print($"a host's {name}",
                $"{calls / clock.Elapsed.TotalSeconds:0} a second, {used.TotalMilliseconds / calls:0.00} ms of a core each");
        }
    }

    /// <summary>Each message is the time at which it was sent, so that its delay is known.</summary>
    static async Task Chat(Caller[] callers)
    {
        // Hubs may report from several threads at once, so the delays go into a concurrent queue.
        var delays = new ConcurrentQueue<double>();
        var hubs = await Task.WhenAll(callers.Select(caller => caller.Chat(heard: message =>
            delays.Enqueue(Stopwatch.GetElapsedTime(long.Parse(message.Message!, CultureInfo.InvariantCulture)).TotalMilliseconds))));
        // Forty different hubs send one message each, a tenth of a second apart, so the messages
        // do not queue behind each other.
        foreach (var hub in hubs.Take(Messages))
        {
            await hub.SendMessageAsync($"{Stopwatch.GetTimestamp()}");
            await Task.Delay(100);
        }
        // Time for the last messages to arrive before the delays are counted.
        await Task.Delay(1000);
        // Sorted for the percentile: with all 20,000 delays, the index is 20,000 * 99 / 100 =
        // 19,800.
        double[] ordered = [.. delays.Order()];
        Print($"a message to {Listeners} listeners",
            $"{ordered.Length} of {Listeners * Messages} arrive, 99 % within {ordered[ordered.Length * 99 / 100]:0} ms");
        foreach (var hub in hubs) hub.Dispose();
    }
}
