using Sounds = Corvanta.Dovodizudud.Frogchoir.FrogchoirAudioDB.NAME;

namespace Corvanta.Dovodizudud.FrogChoir;

/// <summary>The row of one word: its places, its singers, and the light that finds whoever sings.</summary>
sealed partial class Choir(FrogChoirManager game) : Component
{
    public const float Swollen = 1.15f;

    readonly PivotSet currentPivot = new();
    readonly SpriteRenderer spotlight = new(ChoirProps.Beam) { Order = Depth.Beam, IsLit = false };
    Tween? shutter;

    public WordData Word { get; private set; } = null!;

    public List<IceBlock> Blocks { get; } = [];

    public List<Silhouette> Silhouettes { get; } = [];

    /// <summary>The places that are still empty.</summary>
    public IEnumerable<Silhouette> Free => Silhouettes.Where(place => place.Object.IsOn);

    /// <summary>So many blocks are in their places.</summary>
    public int Placed => Blocks.Count(block => block.CurrentState == IceBlockState.LOCKED);

    /// <summary>All of the word has slid together.</summary>
    public bool IsJoined { get; private set; }

    /// <summary>Each new part is blended with those before it.</summary>
    public bool HasGrowingWords => game.Songbook.Grows;

    VariableSettings Tuning => game.VariableSettings;

    /// <summary>Clears the row and unfolds an empty place for each part. The blocks wait out of sight.</summary>
    public void LayOut(WordData word)
    {
        Clear();
        (Word, IsJoined, Object.Position) = (word, false, Vector3.Zero);
        Sounds.BlocksFadeIn.Play();
        var parts = word.phonemes.Count;
        for (var part = 0; part < parts; part++)
            AddPlace(
                word,
                part,
                Places.InRow(part, parts, Places.Apart),
                Places.InRow(part, parts, game.Dressing.Width)
            );
    }

    /// <summary>The singers of all these words stand in one row, word by word. If they are many, they are small.</summary>
    public void Gather(IReadOnlyCollection<WordData> words)
    {
        // In widths of a singer. The outer ones stretch out their arms.
        const float Stage = 5.6f;
        const float Gap = 0.4f;
        Clear();
        var singers = words
            .Index()
            .SelectMany(each => each.Item.phonemes.Select((_, part) => (each.Index, each.Item, part)))
            .ToList();
        var gaps = words.Count - 1;
        var size = Math.Min(1, Stage / (singers.Count + Gap * gaps));
        var width = size * game.Dressing.Width;
        foreach (var (i, (number, word, part)) in singers.Index())
        {
            var apart = new Vector2((number - gaps / 2f) * Gap * width, 0);
            var place = Places.InRow(i, singers.Count, width) + apart + (1 - size) * Places.Foot;
            AddPlace(word, part, place, place).LocalScale = new Vector3(size, size, 1);
        }
        Blocks.ForEach(block => block.StandInPlace());
    }

    /// <summary>The first so many blocks slide together.</summary>
    public Story Merge(int count)
    {
        Sounds.Merge.Play();
        if (Tuning.SilhouetteMerging || !HasGrowingWords)
            currentPivot.Pivots[..count].ForEach(pivot => pivot.ReturnToOrigin(Tuning.LogMergeTime));
        yield return Wait.Seconds(Tuning.LogMergeTime);
        IsJoined = count == currentPivot.Pivots.Count;
        for (var seam = 1; seam < count; seam++)
            Particles.Burst(ParticleKind.Sparkles, currentPivot.CentreOf(seam - 1, 2));
        Blocks[..count].ForEach(block => block.Wobble());
    }

    /// <summary>Its neighbours are glad too, the nearest first: from part to part there are more of them.</summary>
    public void Welcome(IceBlock block)
    {
        foreach (var (i, neighbour) in Blocks[..Blocks.IndexOf(block)].AsEnumerable().Reverse().Index())
            Tween.Rest(neighbour, (i + 1) * 0.15f).Then(() => neighbour.Seal.Actor.Play("glad"));
    }

    /// <summary>To the footlights, and into the light: all grow from their feet.</summary>
    public Tween StepForward()
    {
        const float Nearer = 1.25f;
        var feet = Places.InRow(0, 1, 0) + Places.Foot;
        Shine(0, Blocks.Count);
        return Tween.Over(this, 0.6f, Grow).Eased(Ease.OutBack);

        void Grow(float share)
        {
            var size = float.Lerp(1, Nearer, share);
            Object.LocalScale = new Vector3(size, size, 1);
            Object.Position = new Vector3(feet * (1 - size), 0);
        }
    }

    /// <summary>Everybody else looks at it; with none, ahead or at the child's finger.</summary>
    public void Watch(IPlaced? thing) => Blocks.ForEach(block => block.Seal.Watched = block == thing ? null : thing);

    public void SetState(SealState state) => Blocks.ForEach(block => block.Seal.SetState(state));

    protected override void OnCreated()
    {
        Object.Put("Spotlight", spotlight).Object.IsOn = false;
        spotlight.Object.Add(new LightSwitchAudioHandler());
    }

    void Clear()
    {
        currentPivot.Clear();
        Blocks.Clear();
        Silhouettes.Clear();
    }

    StageObject AddPlace(WordData word, int part, Vector2 at, Vector2 joined)
    {
        var voice = Voice.Of(part, word.phonemes.Count);
        if (game.Dressing.BuildsInSeries)
            voice = voice.InSeries(game.Songbook.Words.IndexOf(word));
        var pivot = Object.Put($"Place {part}", new BlockPivot(joined), at);
        var silhouette = pivot.Object.Put("Silhouette", new Silhouette(game, voice));
        var text = game.Songbook.ShowsText ? word.phonemes[part] : "";
        var block = pivot.Object.Put("Block", new IceBlock(game, silhouette, voice, text, word.phonemeAudio[part]));
        block.Object.IsOn = false;
        silhouette.Unfold(after: part * 0.1f);
        currentPivot.Pivots.Add(pivot);
        Silhouettes.Add(silhouette);
        Blocks.Add(block);
        return pivot.Object;
    }

    void Shine(int first, int count)
    {
        game.Conduct(true);
        shutter?.Kill();
        spotlight.Object.Position = new Vector3(currentPivot.CentreOf(first, count), 0);
        spotlight.Object.LocalScale = new Vector3(0, 1, 1);
        spotlight.Object.IsOn = true;
        var width = count * currentPivot.Pivots[first].Object.LocalScale.X;
        shutter = spotlight.ScaleXTo(0.2f + 0.85f * width, 0.22f).Eased(Ease.OutBack);
    }

    void Darken()
    {
        game.Conduct(false);
        shutter?.Kill();
        shutter = spotlight.ScaleXTo(0, 0.12f).Then(() => spotlight.Object.IsOn = false);
    }

    /// <summary>The first so many blocks grow as one, about their middle, and shrink again.</summary>
    Story Swell(int count, float seconds)
    {
        var centre = currentPivot.CentreOf(0, count).X;
        var places = currentPivot.Pivots[..count].ConvertAll(pivot => (pivot.Object, pivot.Object.Position.X));
        yield return Tween.Over(this, 0.2f, Show);
        yield return Wait.Seconds(seconds);
        yield return Tween.Over(this, 0.2f, share => Show(1 - share));

        void Show(float share)
        {
            var size = float.Lerp(1, Swollen, share);
            foreach (var (place, x) in places)
            {
                place.Position = place.Position with { X = centre + (x - centre) * size };
                place.LocalScale = new Vector3(size, size, 1);
            }
        }
    }
}
