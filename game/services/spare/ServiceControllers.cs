namespace Services;

public interface IServiceControllersSettings
{
    IEnumerable<Type> ServiceControllerTypes();
}

/// <summary>All of the closed list that can be made.</summary>
public sealed class FromAssemlbiesServiceControllerSettings(TypeExtension types) : IServiceControllersSettings
{
    public IEnumerable<Type> ServiceControllerTypes() => types.AllTypes.Where(type => !type.IsAbstract);
}
