using static Corvanta.Games.Travels.WordRace.OriginAudioDataBatRacer;

namespace Corvanta.Games.Travels.WordRace;

/// <summary>Seven racers in a ring. A finger turns it; whoever is tapped comes to the middle, and is taken.</summary>
sealed class Garage(RaceLook look) : Component
{
    const float Gone = -20;

    // While the clouds part, all seven come by. When the child is asked, they stand still.
    const int Parade = 3;
    const float SecondsOfParade = 2;

    // So long the child may still take another one.
    const float ToThinkAgain = 1.2f;

    // So long after a turn has begun, a finger still taps where its racer stood before.
    const float ToAim = 0.7f;

    // A finger that goes so far does not tap.
    const float Swipe = 1;

    // From the middle outwards.
    static readonly float[] places = [0, 3.7f, 5.7f, 7.15f];
    static readonly float[] sizes = [1, 0.5f, 0.34f, 0.24f];

    public static readonly Vector2 Middle = Screen.Spot(960, 1000);

    readonly List<Candidate> candidates = [];
    List<(float X, float Size)> before = [];
    double turnedAt = double.NegativeInfinity;
    Tween? turning;
    float turn;
    int first;
    double takenAt;
    float? pressedAt;

    /// <summary>Which racer the child has taken.</summary>
    public int? Chosen { get; private set; }

    public Candidate InMiddle => candidates[first];

    /// <summary>And stays with it.</summary>
    public bool IsSure => Chosen != null && Clock.Time > takenAt + ToThinkAgain;

    bool IsStillAiming => Clock.Time < turnedAt + ToAim;

    /// <summary>The finger that is down has moved along the ring.</summary>
    public bool IsSwiped => pressedAt is { } from && Math.Abs(Input.InWorld.X - from) > Swipe;

    public void Take(Candidate tapped)
    {
        var taken = IsStillAiming ? StoodUnderFinger() : candidates.IndexOf(tapped);
        var away = Around(taken - first);
        if (away != 0)
            Turn((int)away);
        (Chosen, takenAt) = (first, Clock.Time);
        Taken.Play();
        Particles.Burst(ParticleKind.Confetti, Middle + 2 * Vector2.UnitY);
    }

    /// <summary>Others come to the middle.</summary>
    public void Turn(int by, float seconds = 0.45f)
    {
        // The second half of a double tap means the same one.
        if (!IsStillAiming)
            before = candidates.ConvertAll(each => (each.Object.LocalPosition.X, each.Object.LocalScale.X));
        turnedAt = Clock.Time;
        first = (first + by + candidates.Count) % candidates.Count;
        PageTurns.Play();
        turning?.Kill();
        var from = turn + by;
        turning = Tween.Over(this, seconds, share => turn = from * (1 - share)).Eased(Ease.OutCubic);
    }

    public Tween Leave() => Object.MoveXTo(Gone, 0.9f).Eased(Ease.InCubic).Then(Object.Destroy);

    protected override void OnCreated()
    {
        Object.Add(new SortingGroup { Order = Course.Curtain });
        Object.Put("Room", new SpriteRenderer(look.Garage), Course.Corner);
        Object.Add(new Tappable { Tapped = { () => Particles.Burst(ParticleKind.Sparks, Input.InWorld) } });
        foreach (var entrant in look.Racers)
            candidates.Add(Object.Put("Candidate", new Candidate(this, entrant.Waiting)));
        Arrange();
        Turn(Parade, SecondsOfParade);
    }

    protected override void Update()
    {
        WatchFinger();
        Arrange();
    }

    void WatchFinger()
    {
        if (Input.IsPressed)
        {
            pressedAt ??= Input.InWorld.X;
            return;
        }
        if (Chosen == null && IsSwiped)
        {
            Turn(Input.InWorld.X > pressedAt ? -1 : 1);
            // Who has turned the ring itself aims anew.
            turnedAt = double.NegativeInfinity;
        }
        pressedAt = null;
    }

    void Arrange()
    {
        foreach (var (number, candidate) in candidates.Index())
        {
            var away = Around(number - first + turn);
            var (ring, between) = ((int)Math.Abs(away), Math.Abs(away) % 1);
            var next = Math.Min(ring + 1, places.Length - 1);
            var size = float.Lerp(sizes[ring], sizes[next], between);
            var x = MathF.Sign(away) * float.Lerp(places[ring], places[next], between);
            var hanging = look.Beam == null ? 0 : Math.Min(1, Math.Abs(away));
            var height = float.Lerp(Middle.Y + 1.25f * (1 - size), look.Beam ?? 0, hanging);
            candidate.Stand(new Vector2(x, height), size, 180 * hanging, isInMiddle: number == first);
        }
    }

    int StoodUnderFinger() =>
        before.Index().MinBy(each => Math.Abs(Input.InWorld.X - each.Item.X) / each.Item.Size).Index;

    // The shorter way round the ring.
    float Around(float away)
    {
        var half = candidates.Count / 2f;
        return away > half ? away - candidates.Count
            : away < -half ? away + candidates.Count
            : away;
    }
}
