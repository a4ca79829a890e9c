namespace Services;

/// <summary>A plain value among the settings.</summary>
public class Primitive<T> : IServiceSettings
{
    public T? value { get; set; }
}

public sealed class BoolPrimitive : Primitive<bool>;
