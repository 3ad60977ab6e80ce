namespace Corvanta.Look;

/// <summary>
/// Sums up numbers and words in the order in which they come. A hash from the cryptography library would load megabytes
/// of it before the first picture.
/// </summary>
struct Fingerprint()
{
    public ulong Sum { get; private set; } = 0xCBF29CE484222325;

    public void Add(ulong number)
    {
        var mixed = (Sum ^ number) * 0x9E3779B97F4A7C15;
        Sum = mixed ^ (mixed >> 32);
    }

    public void Add(string text)
    {
        Add((ulong)text.Length);
        foreach (var letter in text)
            Add(letter);
    }

    public override readonly string ToString() => Sum.ToString("x16");
}
