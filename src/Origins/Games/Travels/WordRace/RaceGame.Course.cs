using Corvanta.Utilities.FuePellix;
using Sounds = Corvanta.Games.Travels.WordRace.OriginAudioDataBatRacer;

namespace Corvanta.Games.Travels.WordRace;

// Before the first gate, between the gates, and after the last.
public abstract partial class RaceGame
{
    const float ToEncounter = 10;
    const float ToFinish = 13;
    const float Verge = 5.4f;
    const float SecondsOfCount = 0.75f;
    const float SecondsInPuddle = 0.6f;
    const float SecondsOverRamp = 0.6f;

    const string ChosenRacer = "Racer";

    const float RoomForName = 3.6f;

    // Beside the child's racer, on which a finger that lands near it, too, takes hold.
    static readonly Vector2 grasp = new(4.2f, 4.2f);

    // On both sides of the child and its certificate.
    static readonly Vector2[] finishers =
    [
        Screen.Spot(420, 1130),
        Screen.Spot(1500, 1130),
        Screen.Spot(420, 840),
        Screen.Spot(1500, 840),
        Screen.Spot(420, 550),
    ];

    Story ChooseRacer()
    {
        if (racer != null)
            yield break;
        Guide.IsHeldBack = true;
        Say(Sounds.Choose);
        var hints = 0;
        yield return LetChoose(Wait.Until(() => garage.Chosen != null), Show);
        yield return Wait.Until(() => garage.IsSure);
        PutRacers(garage.Chosen!.Value);
        Note(ChosenRacer, $"{chosen}");
        yield return garage.Leave();
        Guide.IsHeldBack = false;

        // Three times is as often as anybody wants to be asked. Each time another one is seen from near.
        Beat Show()
        {
            if (++hints is 2 or 4)
                Say(Sounds.Choose);
            garage.Turn(1);
            return Hand.Tap(garage.InMiddle);
        }
    }

    void PutRacers(int number)
    {
        chosen = number;
        place = Math.Clamp(Course.Places - Answered, 1, Course.Places);
        // The first picture ever is in the middle, and one has to steer there.
        road.StartIn(IsFirstVisit ? 0 : 1);
        racer = road.Rider.Put("Racer", new Racer(road, look.Racers[chosen].Racing, Course.Child, () => road.Slide));
        racer.Object.Add(new BoxCollider { Size = grasp, Offset = new(0, grasp.Y / 2 - 0.6f) });
        racer.With(new Steering(road) { Call = Call });
        List<int> others = [.. Enumerable.Range(0, look.Racers.Count).Where(other => other != chosen)];
        others.Shuffle();
        spectator = look.Racers[others[^1]].Racing;
        int[] free = [.. Enumerable.Range(0, Course.Lanes).Where(lane => lane != road.Lane)];
        // Whoever will be first stands in front.
        var places = Enumerable.Range(1, Course.Places).Where(other => other != place).Reverse();
        foreach (var (start, other) in places.Index())
        {
            var rival = new Rival(road, look.Racers[others[start]].Racing, other, field) { PlaceOfChild = () => place };
            rivals.Add(Put("Rival", rival));
            rival.LineUp(start, free[start % free.Length]);
        }
    }

    // The cards answer it, one after the other.
    void Call()
    {
        racer!.Hop();
        Sounds.Call.Play();
        foreach (var card in cards.Where(card => !card.IsDestroyed))
            card.Answer();
    }

    Story Start()
    {
        Sounds.ChoosingMusic.Stop();
        if (IsFirstVisit)
            yield return ShowFuePellix(Sounds.Hello);
        Sounds.Music.Play();
        Sounds.CountDown.Play();
        var plate = Put("Count", new SpriteRenderer(RaceParts.Count) { Order = Course.Curtain }, new Vector2(0, 1.5f));
        var text = plate.Object.Put(
            "Text",
            new TextRenderer("", 1.7f)
            {
                Order = Course.Curtain + 1,
                Area = new(2.1f, 2.1f),
                AutoSize = (1, 1.7f),
            }
        );
        foreach (var count in (string[])["3", "2", "1", "Go!"])
        {
            text.Text = count;
            plate.PunchScale(0.25f, 0.5f, vibrato: 3);
            racer!.Hop(0.2f);
            yield return Wait.Seconds(SecondsOfCount);
        }
        plate.MoveYTo(Course.Behind, 0.4f).Eased(Ease.InBack).Then(plate.Object.Destroy);
        Sounds.Engine.Play();
        road.IsOpen = true;
    }

    // Something new before each gate.
    void Meet(int number)
    {
        var at = road.Travelled + ToEncounter;
        switch (number % 4)
        {
            case 0:
                var side = number / 4 % 2 * 2 - 1;
                PutOnCourse(
                    look.Animal,
                    at,
                    side * Verge,
                    early: 2.6f,
                    met: animal =>
                    {
                        Sounds.Animal.Play();
                        animal.JumpTo(
                            animal.LocalPosition.AsVector2() + new Vector2(side * 4.5f, 1),
                            1.6f,
                            0.8f,
                            local: true
                        );
                    }
                );
                break;
            case 1:
                PutOnCourse(
                    look.Puddle,
                    at,
                    0,
                    early: 0,
                    met: _ =>
                    {
                        Sounds.Splash.Play();
                        Particles.Burst(ParticleKind.Splash, road.Rider.Position.AsVector2());
                        road.Bump(SecondsInPuddle);
                        racer!.Swerve();
                    }
                );
                break;
            case 2:
                PutOnCourse(
                    look.Ramp,
                    at,
                    0,
                    early: 0,
                    met: _ =>
                    {
                        Sounds.Ramp.Play();
                        road.Boost(SecondsOverRamp);
                        racer!.Hop(2);
                    }
                );
                break;
            default:
                foreach (var lane in Enumerable.Range(0, Course.Lanes))
                    PutOnCourse(
                        look.Cone,
                        at,
                        Course.MiddleOf(lane),
                        early: 0.6f,
                        met: cone =>
                        {
                            if (Course.LaneAt(road.X) == lane)
                                KnockOver(cone);
                        }
                    );
                break;
        }
    }

    void KnockOver(StageObject cone)
    {
        Sounds.Cone.Play();
        racer!.Swerve();
        cone.Need<SpriteRenderer>().Order = Course.Child + 1;
        var side = cone.LocalPosition.X > road.X ? 1 : -1;
        cone.JumpTo(cone.LocalPosition.AsVector2() + new Vector2(side * 4.5f, 7), 2, 0.9f, local: true);
        cone.TurnBy(side * -450, 0.9f);
    }

    void PutOnCourse(Sprite thing, float at, float x, float early, Action<StageObject> met)
    {
        var lying = road.Object.Put("Thing", new SpriteRenderer(thing) { Order = Course.OnGround }, new Vector2(x, at));
        lying.Object.Add(new Encounter(road, at - early, () => met(lying.Object)));
    }

    Story CrossLine()
    {
        var isThere = false;
        PutOnCourse(look.Finish, road.Travelled + ToFinish, 0, early: 0, met: _ => isThere = true);
        yield return Wait.Until(() => isThere);
        Sounds.Music.Stop();
        Sounds.Engine.Stop();
        Sounds.FinishMusic.Play();
        yield return Wait.Seconds(0.3f);
        road.Halt();
        sign.Fold();
        foreach (var (number, rival) in rivals.Index())
            rival.Join(finishers[number]);
        foreach (var x in (float[])[-3.5f, 0, 3.5f])
        {
            Sounds.Confetti.Play();
            Particles.Burst(ParticleKind.Confetti, new Vector2(x, 2.5f));
            racer!.Hop();
            yield return Wait.Seconds(0.5f);
        }
        yield return Wait.For(ShowCertificate());
    }

    static void PutName(StageObject certificate)
    {
        var name = new TextRenderer(DataSystem.ChildName, 0.6f) { Order = Course.Curtain + 1, Colour = Colour.Ink };
        name.Size *= Math.Min(1, RoomForName / Math.Max(0.1f, name.Width));
        certificate.Put("Name", name, new Vector2(0, 1.9f));
    }

    Story ShowCertificate()
    {
        var certificate = Put(
            "Certificate",
            new SpriteRenderer(RaceParts.Certificates[place - 1]) { Order = Course.Curtain },
            new Vector2(0, 9)
        );
        var winner = certificate.Object.Put(
            "Winner",
            new SortingGroup { Order = Course.Curtain + 1 },
            new Vector2(0, -1.05f)
        );
        look.Racers[chosen].Waiting.Dress(winner.Sized(0.62f).Object);
        certificate.With(new Toy(Rejoice));
        PutName(certificate.Object);
        yield return certificate.MoveYTo(1.65f, 0.9f).Eased(Ease.OutBack);
        if (IsPraiseEarned)
            yield return Say(
                place switch
                {
                    1 => Sounds.First,
                    2 => Sounds.Second,
                    3 => Sounds.Third,
                    _ => Sounds.Arrived,
                }
            );
        yield return Encore.IsOver(certificate);

        void Rejoice()
        {
            Sounds.Confetti.Play();
            Particles.Burst(ParticleKind.Confetti, Input.InWorld);
            winner.JumpUp(0.5f, 0.5f, local: true);
        }
    }
}
