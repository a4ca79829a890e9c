/*
 * Names three failure codes and turns them into text; another code gives an empty string, not an
 * exception. The TestFlight question is answered with a constant false.
 */
namespace Services;

/// <summary>What the bridges to native services answer with.</summary>
public static class ErrorCodes
{
    public const int INITIALIZATION_CODE = 999999998, NOT_IMPLEMENTED_CODE = 999999999, NOT_AUTHENTICATED = 99999997;

    public static string GetErrorMessage(int code) => code switch
    {
        INITIALIZATION_CODE => "Has error in initialization flow",
        NOT_IMPLEMENTED_CODE => "Not implemented",
        NOT_AUTHENTICATED => "Not authenticated",
        _ => "",
    };
}

public static class IosNativeUtils
{
    public static bool IsTestFlight => false;
}
