namespace Util;

public static class MathExt
{
    /// <summary>The same to six digits.</summary>
    public static bool Approximately(double a, double b) =>
        Math.Abs(b - a) < Math.Max(0.000001f * Math.Max(Math.Abs(a), Math.Abs(b)), 8.0 * float.Epsilon);
}
