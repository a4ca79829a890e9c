using Newtonsoft.Json;

namespace Engine.Content;

/// <summary>A value as it stands in a content file, with its line: an object, a list, or a text, number or truth value.</summary>
sealed class WrittenValue
{
    /// <summary>Gives equal keys the same string, because all keys stay in memory until the last definition is filled.</summary>
    sealed class Keys : JsonNameTable
    {
        readonly HashSet<string>.AlternateLookup<ReadOnlySpan<char>> known = new HashSet<string>().GetAlternateLookup<ReadOnlySpan<char>>();

        public override string Get(char[] letters, int start, int length)
        {
            if (!known.TryGetValue(letters.AsSpan(start, length), out var key)) known.Set.Add(key = new(letters, start, length));
            return key;
        }
    }

    [ThreadStatic] static Keys? keys;

    WrittenValue(JsonTextReader json, string name)
    {
        Name = name;
        Token = json.TokenType;
        Value = json.Value;
        Line = json.LineNumber;
        if (!IsObject && !IsList) return;
        Parts = [];
        var names = IsObject ? new HashSet<string>() : null;
        while (Next(json) is not (JsonToken.EndObject or JsonToken.EndArray))
        {
            var key = IsObject ? (string)json.Value! : "";
            if (names?.Add(key) == false) throw Wrong(json, $"\"{key}\" is there twice");
            if (IsObject) Next(json);
            Parts.Add(new(json, key));
        }
    }

    /// <summary>Its key in the object that holds it.</summary>
    public string Name { get; }
    public JsonToken Token { get; }
    public object? Value { get; }
    public int Line { get; private set; }
    public List<WrittenValue> Parts { get; private set; } = null!;

    public bool IsObject => Token == JsonToken.StartObject;
    public bool IsList => Token == JsonToken.StartArray;

    /// <summary>Throws a JsonReaderException if the text is no JSON.</summary>
    public static WrittenValue Read(TextReader text)
    {
        using var json = new JsonTextReader(text) { DateParseHandling = DateParseHandling.None, PropertyNameTable = keys ??= new() };
        Next(json);
        var whole = new WrittenValue(json, "");
        while (json.Read()) { }     // the reader throws here if anything but comments follows
        return whole;
    }

    /// <summary>Removes the member "Kind", which names a class and is none of its values.</summary>
    public string? TakeKind() => Take("Kind");

    /// <summary>Removes the member "Like", which names the values that this one builds on.</summary>
    public string? TakeLike() => Take("Like");

    /// <summary>
    /// Adds the parts that only `other` has, also within objects that both have. Faults in these parts are reported at this value's line.
    /// </summary>
    public void BuildOn(WrittenValue other)
    {
        foreach (var part in other.Parts)
        {
            var own = Parts.Find(own => own.Name.Equals(part.Name, StringComparison.OrdinalIgnoreCase));
            if (own == null) Parts.Add(part.Copy(Line));
            else if (own.IsObject && part.IsObject) own.BuildOn(part);
        }
    }

    /// <summary>
    /// Filling a definition removes parts of its values, so each definition needs a copy of its own. If `line` is given, faults in the copy
    /// are reported there.
    /// </summary>
    public WrittenValue Copy(int? line = null)
    {
        var copy = (WrittenValue)MemberwiseClone();
        copy.Line = line ?? Line;
        copy.Parts = Parts?.ConvertAll(part => part.Copy(line))!;
        return copy;
    }

    string? Take(string name)
    {
        if (!IsObject || Parts.Find(part => part.Name == name) is not { } found) return null;
        Parts.Remove(found);
        return $"{found.Value}";
    }

    static JsonToken Next(JsonTextReader json)
    {
        while (json.Read())
        {
            // The library also reads `new X()`. Its end would pass for a key here, and values could nest deeper than the library allows.
            if (json.TokenType == JsonToken.StartConstructor) throw Wrong(json, "\"new\" is no value");
            if (json.TokenType != JsonToken.Comment) return json.TokenType;
        }
        throw Wrong(json, "the file ends too soon");
    }

    static JsonReaderException Wrong(JsonTextReader at, string message) => new(message, at.Path, at.LineNumber, at.LinePosition, null);
}
