namespace Corvanta.Pictures;

/// <summary>What each picture was last rendered from. It is committed, so that a fresh clone renders nothing.</summary>
sealed class Ledger(Dictionary<string, string> fingerprints)
{
    public IEnumerable<string> Names => fingerprints.Keys;

    public static Ledger Read()
    {
        var lines = File.Exists(Places.Ledger) ? File.ReadAllLines(Places.Ledger) : [];
        return new(lines.Skip(1).Select(line => line.Split('\t')).ToDictionary(row => row[0], row => row[1]));
    }

    public static void Write(IEnumerable<Plate> plates) =>
        File.WriteAllText(
            Places.Ledger,
            "picture\tdrawing\n" + string.Concat(plates.Select(plate => $"{plate.Name}\t{plate.Fingerprint}\n"))
        );

    public bool IsFresh(Plate plate) =>
        fingerprints.GetValueOrDefault(plate.Name) == plate.Fingerprint && File.Exists(Places.Rendered(plate.Name));
}
