namespace Engine.Files;

/// <summary>The file may well be sound, but this game cannot use it. It stays as it is, and no older copy is taken in its place.</summary>
public class FileRefusedException(string message, Exception? cause = null) : Exception(message, cause);
