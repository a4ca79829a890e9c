using System.Text;

namespace Core;

/// <summary>
/// The bytes of a saved state: its text, a checksum as a closing comment, and all of it scrambled. Files of earlier versions have no
/// checksum: they end with the text's own brace.
/// </summary>
static class SaveFile
{
    const int ChecksumLength = 12;

    public static byte[] Pack(string text, byte[] key) => Scramble(Encoding.UTF8.GetBytes(text + ChecksumOf(text)), key);

    public static string Unpack(byte[] data, byte[] key)
    {
        var stored = Encoding.UTF8.GetString(Scramble(data, key));
        if (stored.EndsWith('}')) return stored;
        var text = stored[..Math.Max(0, stored.Length - ChecksumLength)];
        return stored.EndsWith(ChecksumOf(text), StringComparison.Ordinal) ? text : throw new InvalidDataException("its checksum is wrong");
    }

    static string ChecksumOf(string text)
    {
        uint sum = uint.MaxValue;
        foreach (char letter in text) sum = BitOperations.Crc32C(sum, letter);
        return $"/*{sum:x8}*/";
    }

    static byte[] Scramble(byte[] data, byte[] key)
    {
        var scrambled = new byte[data.Length];
        for (int i = 0; i < data.Length; i++) scrambled[i] = (byte)(data[i] ^ key[i % key.Length]);
        return scrambled;
    }
}
