using static Corvanta.Games.Animals.Beavers.OriginAudioDataDamBeavers;

namespace Corvanta.Games.Animals.Beavers;

/// <summary>A wall of two courses with a word in each. The more of its gaps are filled, the higher stands the pond.</summary>
/// <param name="look">Which of the six dams it is, counted from 1.</param>
sealed class Dam(int look, Sayer sayer) : Component
{
    /// <summary>Courses of a whole dam.</summary>
    public const int Height = 2;

    const float FromAside = 17;
    const float Aside = 6;

    // What runs out of each of the six.
    static readonly Rgba[] waters = ["#48C7D8", "#69D8E9", "#B0EAEF", "#59CDD3", "#B0EAEF", "#69D8E9"];

    readonly List<Gap> gaps = [];
    readonly List<StageObject> signs = [];
    SpriteRenderer pond = null!;
    int courses;

    /// <summary>Of the word that is being built.</summary>
    public IReadOnlyList<Gap> Gaps => gaps;

    public bool IsWhole => courses == Height;

    /// <summary>So high stands the water.</summary>
    public float Level => pond.Object.Position.Y;

    /// <summary>Where one can stand on it.</summary>
    public float Top => Middle(courses - 1) + 0.84f;

    /// <summary>The next course comes in from the side, and the river finds its gaps.</summary>
    public Story Lay(IReadOnlyList<Item> pieces)
    {
        gaps.Clear();
        var course = PutCourse();
        WallSlides.Play();
        course.LocalPosition = new Vector3(FromAside, course.LocalPosition.Y, 0);
        foreach (var (piece, joint, x) in Timber.PlacesOf(pieces))
            gaps.Add(course.Put($"Gap {gaps.Count + 1}", new Gap(piece, joint, Light, sayer), new Vector2(x, 0)));
        yield return course.MoveXTo(0, 1.1f).Eased(Ease.OutCubic);
        WallStands.Play();
        course.PunchScale(new Vector2(0, -0.06f), 0.4f, vibrato: 4);
        foreach (var gap in gaps)
        {
            gap.Open();
            yield return Wait.Seconds(0.12f);
        }
    }

    /// <summary>A course that was built at an earlier visit.</summary>
    public void Stand(IReadOnlyList<Item> pieces, Item word)
    {
        var course = PutCourse();
        foreach (var (piece, joint, x) in Timber.PlacesOf(pieces))
        {
            var log = course.Put($"Log {piece.Text}", new FloatingLog(piece, joint, sayer), new Vector2(x, 0));
            log.Fit(log.Place);
        }
        Rise(1);
        PutSign(word);
    }

    /// <summary>Up by what the gaps that are filled hold back.</summary>
    public void Rise(float share)
    {
        var level = float.Lerp(Valley.Levels[courses - 1], Valley.Levels[courses], share);
        pond.MoveYTo(level, 1.2f).Eased(Ease.OutBack);
    }

    /// <summary>What the word means stands over it from now on.</summary>
    public void PutSign(Item word)
    {
        var sign = Object.Put("Sign", new SpriteRenderer(Timber.Sign) { Order = Valley.Wall - 1 }).Object;
        // Without a picture it is written as on the logs.
        var written = new Item(LetteringExtensions.Played.OnLog(word.Text), word.Audio, null, null);
        sign.PutItem(word.Image == null ? written : word, 1.35f, Valley.Wall - 1).Object.Parent!.LocalPosition +=
            new Vector3(0, 1.25f, 0);
        sign.Add(new Toy(() => sayer.Say(word)));
        signs.Add(sign);
        var place = new Vector2(-0.6f, Top - 0.2f);
        sign.LocalPosition = new Vector3(place - new Vector2(0, 2.6f), 0);
        sign.MoveTo(place, 0.6f).Eased(Ease.OutBack);
    }

    /// <summary>They make room for who comes along the wall.</summary>
    public void FoldSigns()
    {
        foreach (var sign in signs)
            sign.MoveBy(new Vector2(0, -2.6f), 0.4f).Eased(Ease.InBack).Then(sign.Destroy);
        signs.Clear();
    }

    protected override void OnCreated()
    {
        pond = Object.Put("Pond", new SpriteRenderer(Valley.Water) { Order = Valley.Pond });
        pond.Object.Position = new Vector3(Valley.Corner.X, Valley.Levels[0], 0);
        pond.With(new Toy(() => Drip.Play()));
    }

    // Paper is dyed by it, not painted over.
    Rgba Light => Rgba.Lerp(Rgba.White, waters[look - 1], 0.5f);

    static float Middle(int course) => Screen.Spot(0, 655).Y + course * Timber.CourseHeight;

    StageObject PutCourse()
    {
        var wall = Object.Put(
            "Course",
            new SpriteRenderer(Timber.Courses[look - 1]) { Order = Valley.Wall },
            new Vector2(0, Middle(courses++))
        );
        // Over the next word, it would seem to mean that one.
        foreach (var sign in signs)
            sign.JumpTo(new Vector2(Aside, Top - 0.2f), 0.9f, 0.9f, hops: 2);
        return wall.Object;
    }
}
