using Sounds = Corvanta.Games.Monsters.MonsterFingerGame.MonsterFingerAudioDB;

namespace Corvanta.Games.Monsters.MonsterFingerGame.Shows;

/// <summary>What follows the last hand. A painted cloth comes down, and three friends perform before it.</summary>
abstract class Show(Troupe troupe, Sprite cloth) : Component
{
    public const int Count = 8;

    /// <summary>In seconds. All motions of the friends keep to it.</summary>
    protected const float Beat = 0.5f;

    protected const float Ground = 1090;
    protected const float Left = 420;
    protected const float Middle = 960;
    protected const float Right = 1500;

    const float FromTheWings = 1250;

    protected Troupe Troupe => troupe;

    protected List<Performer> Friends { get; } = [];

    public static Show Of(int number, Troupe troupe) =>
        number switch
        {
            2 => new HighFive(troupe),
            3 => new Tickling(troupe),
            4 => new Opera(troupe),
            5 => new Disco(troupe),
            6 => new BedJumping(troupe),
            7 => new LanternWalk(troupe),
            8 => new Tower(troupe),
            _ => new FingerParade(troupe),
        };

    /// <summary>The voice of this show.</summary>
    public static Sounds SongOf(int number) =>
        number is >= 2 and <= Count ? Sounds.MonstersCelebration2 + number - 2 : Sounds.MonstersCelebration;

    /// <summary>The cloth comes down like a blind, and swings a little.</summary>
    public Beat Begin()
    {
        var paper = Object.Put("Cloth", new SpriteRenderer(cloth), Screen.Spot(0, -1300));
        paper.With(new Tappable { Tapped = { () => Particles.Burst(ParticleKind.Stars, Input.InWorld) } });
        Sounds.handWave.Play();
        return paper.MoveTo(Screen.Spot(0, 0), 0.8f).Eased(Ease.OutSine);
    }

    public abstract Story Perform();

    /// <summary>In pixels of the screen.</summary>
    protected T PutAt<T>(string name, T thing, float x, float y)
        where T : Component => Object.Put(name, thing, Screen.Spot(x, y));

    /// <summary>The next friend, who waits in the wings.</summary>
    protected Performer PutFriend(float x, float size = 1)
    {
        var friend = new Performer(troupe.Folk[Friends.Count], Friends.Count == 0 ? "Mumble" : null);
        friend.Touched += () =>
        {
            Sounds.handWave.Play();
            Particles.Burst(ParticleKind.Hearts, friend.Head);
        };
        Friends.Add(friend);
        return PutAt($"Friend {Friends.Count}", friend, x, Ground).Sized(troupe.Size * size);
    }

    /// <summary>Something for a friend to hold.</summary>
    /// <param name="at">In shares of his height, from between his feet.</param>
    protected SpriteRenderer Hand(Performer friend, string name, Sprite picture, Vector2 at) =>
        friend
            .Object.Put(name, new SpriteRenderer(picture), at * troupe.Height)
            .Sized(Troupe.Monsters.Size / troupe.Size);

    /// <summary>They hop in from both sides.</summary>
    protected Story Gather(params float[] places)
    {
        foreach (var x in places is [] ? [Left, Middle, Right] : places)
        {
            var side = x < Middle ? -1 : 1;
            var friend = PutFriend(x + side * FromTheWings);
            Sounds.fingerUp.Play();
            friend.JumpTo(Screen.Spot(x, Ground), 1.1f, 2 * Beat, hops: 2).Eased(Ease.Linear);
            yield return Wait.Seconds(Beat / 2);
        }
        yield return Wait.Seconds(1.5f * Beat);
    }

    protected void AllPlay(string motion) => Friends.ForEach(friend => friend.Play(motion));

    protected static Beat Beats(float count) => Wait.Seconds(count * Beat);

    protected static void Confetti(float x, float y) => Particles.Burst(ParticleKind.Confetti, Screen.Spot(x, y));

    protected static void Stars(Vector2 place) => Particles.Burst(ParticleKind.Stars, place);
}
