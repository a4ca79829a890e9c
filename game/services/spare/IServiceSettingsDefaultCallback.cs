/*
 * Gives settings a hook for the creation of their defaults.
 */
namespace Services;

public interface IServiceSettingsDefaultCallback
{
    void OnDefaultSettingsCreate();
}
