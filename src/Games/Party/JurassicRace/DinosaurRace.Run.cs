using Sounds = Corvanta.Dovodizudud.JurassicRace.JurassicRaceAudioDB.Clips;

namespace Corvanta.Dovodizudud.JurassicRace;

// Between the words: logs with a gap, and an arrow that makes dinosaurs fast.
public sealed partial class DinosaurRace
{
    // In units a second.
    const float Ambling = 2.6f;
    const float Cruising = 7.5f;
    const float Hurrying = 9.5f;
    const float Boosted = 15;

    // First of all, everybody runs.
    const float OutOfTheGate = 3.7f;
    const float BeforeLogs = 1.3f;
    const float UntilInSight = 0.3f;
    const float BoostSeconds = 2.4f;

    // Strips of paper that fly past.
    static readonly ParticleKind wind = new([Finds.Streak], [Rgba.White])
    {
        Rate = 22,
        Duration = BoostSeconds - 0.4f,
        Area = new Vector2(2, 9),
        Size = (0.5f, 1.3f),
        Speed = (24, 34),
        Direction = (180, 180),
        Drag = 0,
        Lifetime = (0.7f, 0.9f),
    };

    int gap = Chance.Pick([0, Places.Last]);
    bool isRowBroken;

    /// <param name="row">Nobody passes it twice.</param>
    Story PassLogs(string row)
    {
        if (HasDone(row))
            yield break;
        yield return Wait.Seconds(BeforeLogs);
        gap = gap == 0 ? Places.Last : 0;
        var logs = PutLogs();
        Sounds.SFX_WordSlideIn.Play();

        // The rivals know the way.
        isRowBroken = true;
        foreach (var (i, rival) in Rivals.Index())
        {
            rival.TakeLane(gap, 0.7f);
            rival.Berth = 2.4f + 3 * i;
        }
        yield return Wait.Seconds(UntilInSight);
        if (!Own.WasPushed)
            Say(Sounds.Dialogues_DragDino);
        NameTask(() => Say(Sounds.Dialogues_DragDino));
        yield return Offer(StartRoutine(SlipThrough(logs)), () => Push(gap));
        Note(row);
        Spread();
        logs.DestroyAfter(3);
    }

    StageObject PutLogs()
    {
        var logs = track.Mark("Logs", Places.Ahead);
        foreach (var (lane, height) in Places.Lanes.Index())
            if (lane != gap)
                logs.Put(
                        "Log",
                        new SpriteRenderer(Finds.Log) { Order = Places.OrderAt(height) },
                        new Vector2(0, height)
                    )
                    .With(new Toy(() => Sounds.SFX_Jiggle.Play()));
        return logs;
    }

    Story SlipThrough(StageObject logs)
    {
        for (var ahead = Places.Ahead; ahead > -Places.Nose; ahead = logs.Position.X - Own.Object.Position.X)
        {
            var isFree = Own.Lane == gap && !Own.IsInPaperHand;
            var isNear = ahead < Places.Nose;
            Own.Goal = isFree ? null : lanes[gap];
            Own.KeepsLane = isFree && isNear;
            if (isNear && !isFree)
                track.Jolt();
            else
                track.Pace = isFree ? Cruising : Ambling;
            yield return Wait.Frame;
        }
        (Own.Goal, Own.KeepsLane) = (null, false);
    }

    Story RunFree()
    {
        track.Pace = Cruising;
        Spread();
        var arrow = track.Mark("Arrow", Places.Ahead, Places.Lanes[Own.Lane] + 0.25f);
        arrow.Add(new SpriteRenderer(Finds.Arrow));
        var lane = Own.Lane;
        yield return Wait.Until(() => arrow.Position.X < Own.Object.Position.X + 1);
        arrow.DestroyAfter(2);
        if (Own.Lane == lane)
            yield return Wait.For(Boost());
    }

    Story Boost()
    {
        Sounds.SFX_Woosh.Play();
        Particles.Burst(ParticleKind.Stars, Own.Object.Position.AsVector2() + Vector2.UnitY);
        Particles.Burst(wind, new Vector2(9, 0));
        Own.Berth = Places.Runner + 1.6f;
        foreach (var rival in Rivals)
            rival.Berth = -7;
        track.Pace = Boosted;
        yield return Wait.Seconds(BoostSeconds);
        track.Pace = Cruising;
        Own.Berth = Places.Runner;
        Spread();
    }

    // One in each lane.
    void Spread()
    {
        isRowBroken = false;
        var free = Enumerable.Range(0, Places.Lanes.Length).Where(lane => lane != Own.Lane);
        foreach (var (i, (rival, lane)) in Rivals.OrderBy(rival => rival.Lane).Zip(free).Index())
        {
            rival.TakeLane(lane, 0.7f);
            rival.Berth = Places.Runner + (i == 0 ? 2.7f : -2.4f);
        }
    }

    // Whoever is pushed aside takes the lane that has become free.
    void MakeRoom(int left)
    {
        if (isRowBroken)
            return;
        foreach (var rival in Rivals.Where(rival => rival.Lane == Own.Lane))
            rival.TakeLane(left);
    }

    Beat Push(int lane) => Hand.Drag(Own, new Vector2(Own.Object.Position.X + Places.Stride, Places.Lanes[lane]));
}
