/*
 * Lets an implementer hear of each change of the application's focus.
 */
namespace Services;

public interface IApplicationFocusChangedHandler
{
    void OnApplicationFocusChanged(bool hasFocus);
}
