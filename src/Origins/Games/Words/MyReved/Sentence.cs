namespace Corvanta.Games.Words.MyReved;

/// <summary>A sentence on a page, word by word, in as many lines as it needs. Some of its words may be missing.</summary>
/// <param name="wanted">The word that it is about.</param>
/// <param name="loose">The places of words that are missing, or soon will be.</param>
/// <param name="gap">Which of the gaps' widths they have.</param>
/// <param name="mostLines">So many have room on its page.</param>
sealed class Sentence(string text, Item wanted, IReadOnlyCollection<int> loose, int gap, float size, int mostLines)
    : Component
{
    const float Blank = 0.32f;
    const float Room = 4.75f;
    const float BetweenLines = 1.42f;

    // Gaps are as high among small letters.
    const float BetweenGaps = 1.02f;
    const float ShortestWord = 0.24f;

    readonly List<Spot> spots = [];

    public IReadOnlyList<Spot> Spots => spots;

    /// <summary>It stays on its page.</summary>
    public bool Fits { get; private set; }

    /// <summary>It reads as it was written.</summary>
    public bool IsRight => spots.TrueForAll(spot => spot.IsRight);

    /// <summary>Of its letters.</summary>
    public float Size => size;

    /// <summary>The word that it is about.</summary>
    public Spot Subject => spots.Find(spot => IsSubject(spot.Text))!;

    /// <summary>
    /// Aloud, and each word lights up in its turn. What lies in the gaps is read as it lies there, and an empty one is left
    /// out.
    /// </summary>
    public Story Read()
    {
        var written = spots.FindAll(spot => !spot.IsOpen || spot.Laid != null);
        for (var from = 0; from < written.Count; )
        {
            // Words that stand as they were written are spoken in one breath.
            var run = written.Skip(from).TakeWhile(spot => spot.Laid == null && !IsSubject(spot.Text)).ToList();
            var clip = run.Count > 0 ? WordMedia.SentenceOf(string.Join('-', run.Select(spot => spot.Spoken))) : null;
            if (clip == null)
                run = [written[from]];
            var seconds = Math.Max(run.Count * ShortestWord, (clip ?? ClipOf(run[0])).PlayCurriculum());
            var letters = run.Sum(spot => spot.Text.Length + 1f);
            foreach (var spot in run)
            {
                spot.Light();
                try
                {
                    yield return Wait.Seconds(seconds * (spot.Text.Length + 1) / letters);
                }
                finally
                {
                    spot.GoOut();
                }
            }
            from += run.Count;
        }
    }

    /// <summary>What is heard of a whole sentence, breath by breath.</summary>
    public static IEnumerable<SoundClip?> Spoken(string text, Item wanted)
    {
        var run = new List<string>();
        foreach (var word in text.TrimEnd('.').Split(' ').Append(""))
        {
            var isWanted = word.Equals(wanted.Text, StringComparison.OrdinalIgnoreCase);
            if ((isWanted || word == "") && run.Count > 0)
                yield return WordMedia.SentenceOf(string.Join('-', run));
            if (isWanted)
                yield return wanted.Audio;
            if (isWanted)
                run.Clear();
            else
                run.Add(word.ToLowerInvariant().Replace("'", ""));
        }
    }

    protected override void OnCreated()
    {
        foreach (var (place, word) in text.Split(' ').Index())
            spots.Add(
                new Spot(word.TrimEnd('.'), word.EndsWith('.'), loose.Contains(place), gap, size, IsSubject(word))
            );
        var lines = Enumerable
            .Range(1, mostLines)
            .Select(Broken)
            .First(lines => lines.Max(Width) <= Room || lines.Count == mostLines);
        Fits = lines.Max(Width) <= Room;
        var apart = Math.Max(BetweenLines * size, loose.Count > 1 ? BetweenGaps : 0);
        foreach (var (number, line) in lines.Index())
        {
            var x = -Width(line) / 2;
            foreach (var spot in line)
            {
                spot.PutOn(Object, new Vector2(x + spot.Width / 2, ((lines.Count - 1) / 2f - number) * apart));
                x += spot.Width + Blank * size;
            }
        }
    }

    bool IsSubject(string word) => word.TrimEnd('.').Equals(wanted.Text, StringComparison.OrdinalIgnoreCase);

    SoundClip? ClipOf(Spot spot) =>
        spot.Laid is { } laid ? laid.Means.Audio
        : IsSubject(spot.Text) ? wanted.Audio
        : WordMedia.SentenceOf(spot.Spoken) ?? WordMedia.SoundOf(spot.Spoken);

    float Width(IReadOnlyCollection<Spot> line) => line.Sum(spot => spot.Width + Blank * size) - Blank * size;

    // As evenly as its words allow.
    List<List<Spot>> Broken(int lines)
    {
        if (lines == 1 || spots.Count <= lines)
            return lines == 1
                ?
                [
                    [.. spots],
                ]
                : [.. spots.Select(spot => new List<Spot> { spot })];
        return Breaks(0, lines).MinBy(broken => broken.Max(Width))!;
    }

    IEnumerable<List<List<Spot>>> Breaks(int from, int lines)
    {
        if (lines == 1)
        {
            yield return [spots[from..]];
            yield break;
        }
        for (var to = from + 1; to <= spots.Count - lines + 1; to++)
            foreach (var rest in Breaks(to, lines - 1))
                yield return [spots[from..to], .. rest];
    }

    /// <summary>A word, or the gap in its place.</summary>
    public sealed class Spot(string text, bool isLast, bool isLoose, int gap, float size, bool isSubject)
    {
        readonly TextRenderer shown = new(text, size) { Order = 4, Colour = isSubject ? Colour.Coral : Colour.Ink };
        readonly SpriteRenderer hole = new(BookParts.Gaps[gap]) { Order = 3 };

        readonly TextRenderer fullStop = new(isLast ? "." : "", size) { Order = 4 };

        public string Text => text;

        /// <summary>As its recordings are named.</summary>
        public string Spoken => text.ToLowerInvariant().Replace("'", "");

        /// <summary>It can be taken out.</summary>
        public bool IsLoose { get; } = isLoose;

        public bool IsOpen { get; private set; }

        /// <summary>What the child has put there.</summary>
        public Card? Laid { get; set; }

        public bool IsRight => !IsOpen || Laid?.Means.Text == text;

        public float Width { get; } = isLoose ? BookParts.WidthOf(gap) : new TextRenderer(text, size).Width;

        /// <summary>Its place in the world.</summary>
        public StageObject Object => hole.Object;

        public void PutOn(StageObject page, Vector2 at)
        {
            page.Put("Gap", hole, at).Enabled = false;
            hole.Object.Put("Word", shown);
            hole.Object.Put("Full stop", fullStop);
            EndAfter(shown.Width);
        }

        /// <summary>The word has been found, and stays.</summary>
        public void Fill()
        {
            Laid?.Object.Destroy();
            Laid = null;
            IsOpen = false;
            hole.Sprite = BookParts.Fillings[gap];
            shown.Enabled = true;
        }

        /// <summary>The word has gone. Who taps there means the gap, and not the page.</summary>
        public void Open()
        {
            hole.Object.EnsureCollider();
            IsOpen = true;
            hole.Sprite = BookParts.Gaps[gap];
            hole.Enabled = true;
            shown.Enabled = false;
            EndAfter(Width);
        }

        public void Light()
        {
            shown.Colour = Colour.Coral;
            (Laid?.Object ?? shown.Object).PunchScale(0.16f, 0.4f, vibrato: 3);
        }

        void EndAfter(float width) => fullStop.Object.LocalPosition = new Vector3(width / 2 + 0.07f, 0, 0);

        public void GoOut() => shown.Colour = isSubject ? Colour.Coral : Colour.Ink;
    }
}
