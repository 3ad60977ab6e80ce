using Corvanta.Look.Cast;
using Corvanta.PetRoom;

namespace Corvanta.HQ;

/// <summary>
/// A basket, from which a bunny waves that the child does not have yet. Once it has one, a flower stands beside it, and
/// once it has all, the basket is empty.
/// </summary>
public sealed class PetInHQ : Component
{
    const int Greetings = 3;
    const string HQ_SHOWTIMES = nameof(HQ_SHOWTIMES);
    const string LastToWave = nameof(LastToWave);
    const float Size = 0.66f;

    static readonly SoundTable lines = SoundTable.Named("CatchThePet.AudioSettings");

    readonly SoundSource effects = new() { Group = Mixer.Effects };
    Actor? bunny;
    int kind;
    bool hasGreeted;

    public static Asset[] Needs => [.. PetBunnies.All, lines];

    /// <summary>It ducks into its basket, and looks out again.</summary>
    public void JumpDown()
    {
        if (bunny == null || Tweens.Of(bunny.Object).Count > 0)
            return;
        effects.Play(lines["BunnyPopdown"]);
        bunny
            .ScaleYTo(0.15f, 0.2f)
            .Eased(Ease.InSine)
            .Then(bunny.ScaleYTo(Size, 0.4f).Eased(Ease.OutBack).After(0.4f))
            .Then(Wave);
    }

    /// <summary>What Pellix says about it; another line at each visit. None without a bunny.</summary>
    public SoundEntry? Greet()
    {
        if (bunny == null || hasGreeted)
            return null;
        hasGreeted = true;
        Wave();
        // Whoever has not been here before is not back.
        var turn = Settings.GetInt(LastToWave, -1) == kind ? Settings.GetInt(HQ_SHOWTIMES, 1) : 1;
        Settings.SetInt(LastToWave, kind);
        Settings.SetInt(HQ_SHOWTIMES, turn < Greetings ? turn + 1 : 1);
        return turn is >= 1 and <= Greetings ? lines[$"PetAppear{turn}"] : null;
    }

    protected override void OnCreated()
    {
        Object.Add(effects);
        Object.Put("Back", new SpriteRenderer(HQScenery.BasketBack));
        if (BunnyList.Next is { } next)
        {
            kind = next;
            bunny = Object.Put("Bunny", new Actor(PetBunnies.All[kind]), new Vector2(0, 0.72f));
            bunny.Object.LocalScale = new Vector3(Size, Size, 1);
            bunny.HasShadow = false;
        }
        Object.Put("Front", new SpriteRenderer(HQScenery.BasketFront));
        Object.Put("Flower", new SpriteRenderer(HQScenery.Flower), new Vector2(1.9f, 0.1f)).Object.IsOn =
            PetSaveManager.LoadPetSaveData().AvailableBunnies > 0;
    }

    void Wave()
    {
        bunny!.Play("wave");
        effects.Play(lines["BunnyWaving"]);
    }
}
