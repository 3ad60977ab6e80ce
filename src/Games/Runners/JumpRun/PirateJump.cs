/*
 * Runs the pirate's game on top of TrayRun, with its own arrival and finale. In Celebrate the
 * filled slots of the tray go into a chest one by one, the chest runs over, and FlyAboard shoots
 * him from a cannon onto his ship. Several steps are started without waiting, so their durations
 * have to match those of the steps that are waited for.
 */
using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A pirate looks for his gold. Once his chest runs over, a cannon takes him back on board.</summary>
[Scene("Pirate Jump"), NeedsLesson]
public sealed class PirateJump() : TrayRun(Island.Look, Colour.Teal)
{
    const int Fountain = 18;
    const float SizeAtSea = 0.36f;
    /// <summary>
    /// Serves both for how far the view draws in before the shot and for how strongly it shakes, so
    /// the two stay in step.
    /// </summary>
    const float Shaking = 0.16f;

    static readonly Vector2 cannonPlace = Course.Middle + new Vector2(-3.8f, 0);
    static readonly Vector2 anchorage = Screen.Spot(1600, 784);

    // On board, from the middle of the ship.
    static readonly Vector2 deck = new(0.1f, 0.55f);

    // He leaps ashore from his ship.
    private protected override Story Appear()
    {
        var size = Runner.Object.LocalScale;
        Runner.Object.Position = new Vector3(5.4f, -0.6f, 0);
        Runner.Object.LocalScale = size * 0.2f;
        // As long as the leap below, so that he reaches full size just as he lands.
        Runner.Object.ScaleTo(size, 1.1f).Eased(Ease.InQuad);
        yield return Runner.LeapHome(1.1f, 3);
        Sounds.Land.Play();
    }

    private protected override Story Celebrate()
    {
        yield return Wait.For(ComeForward());
        var place = Course.Middle + new Vector2(3.1f, 0);
        // Starts 8 to the right of its place and then slides in.
        var chest = Put("Chest", new SpriteRenderer(Island.Look.ClosedChest) { Order = 30 }, place + new Vector2(8, 0));
        Sounds.SlideUpGarland.Play();
        yield return chest.MoveTo(place, 0.8f).Eased(Ease.OutBack);
        Sounds.Button.Play();
        chest.Sprite = Island.Look.OpenChest;
        chest.PunchScale(new Vector2(0.1f, -0.14f), 0.5f, vibrato: 5);
        foreach (var slot in Tray.Slots)
        {
            Sounds.ButtonFlyToCharacter.Play();
            slot.Object.ScaleTo(0.8f, 0.6f);
            // Each slot is waited for and speaks before it vanishes, so they go in one after the
            // other.
            yield return slot.JumpTo(place + new Vector2(0, 1.2f), 1.2f, 0.6f).Eased(Ease.Linear);
            Sounds.CollectCoin.Play();
            yield return slot.Say();
            slot.Object.IsOn = false;
        }
        // Runs beside the words: 18 coins at 0.16 seconds take almost 3 seconds to start.
        StartRoutine(Overflow(place + Vector2.UnitY));
        yield return Say(Sounds.GM_End);
        // Kept rather than waited for, since he is to fly while the song plays; only the end of
        // the story waits for it.
        var song = Dance();
        yield return Wait.Seconds(2.5f);
        yield return Wait.For(FlyAboard());
        yield return Wait.All(song, Guide.Say(Moment.Done));
    }

    // In he goes, head first; the child fires; and off he flies, over beach and palms.
    Story FlyAboard()
    {
        var ship = Put("Ship", new SpriteRenderer(Island.Look.Ship) { Order = Island.AtSea }, anchorage);
        ship.Sized(0.9f).Object.Position += new Vector3(6, 0, 0);
        // The ship needs 3 seconds. The waits before the shot add up to 0.8 + 0.8 + 0.5 + 0.8 =
        // 2.9 and the flight takes 1.5, so it lies at anchor before he lands on a point fixed in
        // advance.
        ship.MoveTo(anchorage, 3).Eased(Ease.OutSine);
        var cannon = Put("Cannon", new SpriteRenderer(Island.Look.Cannon) { Order = Runner.Order + 2 }, cannonPlace);
        cannon.Object.Position -= new Vector3(6, 0, 0);
        Sounds.SlideUpGarland.Play();
        yield return cannon.MoveTo(cannonPlace, 0.8f).Eased(Ease.OutBack);

        var size = Runner.Object.LocalScale.AsVector2();
        Sounds.Jump.Play();
        Runner.ScaleTo(size * 0.5f, 0.8f).Eased(Ease.InQuad);
        yield return Runner.LeapOnto(() => cannonPlace + Island.Muzzle, 0.8f, 2);
        Runner.Object.IsOn = false;
        var isFired = false;
        // The tap is only noted in the flag, so one that comes during the next two movements still
        // counts and fires as soon as they are over.
        cannon.With(new Toy(() => isFired = true));
        Sounds.Land.Play();
        yield return cannon.PunchScale(new Vector2(0.1f, -0.14f), 0.5f, vibrato: 5);
        Sounds.TapOnMe.Play();
        Particles.Burst(ParticleKind.Stars with { Burst = 5 }, cannonPlace + new Vector2(-0.9f, 1.3f));
        View.ZoomTo(Camera.UsualSize - Shaking, 0.8f);
        yield return cannon.ScaleTo(new Vector2(1.16f, 0.8f), 0.8f).Eased(Ease.OutQuad);
        // Closing words come when he is on board.
        Guide.Note(Moment.Done);
        // Goes on without a tap as well, once Encore says that the time for it is over.
        yield return Wait.Any(Wait.Until(() => isFired), Encore.IsOver(cannon));

        Sounds.ObstacleHit.Play();
        Sounds.OutroSFX.Play();
        View.Shake(Shaking, 0.5f, vibrato: 14).Then(() => View.ZoomTo(Camera.UsualSize, 0.8f));
        cannon.ScaleTo(1, 0.5f).Eased(Ease.OutBack);
        cannon.Punch(new Vector2(-0.7f, -0.1f), 0.6f, vibrato: 4);
        Particles.Burst(ParticleKind.Dust with { Burst = 26 }, cannonPlace + Island.Muzzle);
        Particles.Burst(ParticleKind.Confetti with { Burst = 40 }, cannonPlace + Island.Muzzle);
        Runner.Object.IsOn = true;
        Runner.Play("fall");
        // Two full turns in the time of the flight, so he arrives upright.
        Runner.TurnBy(-720, 1.5f);
        Runner.ScaleTo(size * SizeAtSea, 1.5f);
        yield return Runner.JumpTo(anchorage + deck, 3.4f, 1.5f).Eased(Ease.Linear);

        // Changed only on landing, so that he keeps his place in front of the scenery during the
        // flight.
        Runner.Paper.Order = Island.AtSea;
        // Has to come before the ship rocks and sails on, so that he is carried along.
        Runner.Object.SetParent(ship.Object);
        Sounds.Land.Play();
        Particles.Burst(ParticleKind.Splash, anchorage);
        ship.PunchTurn(9, 1.6f, vibrato: 3);
        Runner.Play("dance");
        ship.MoveBy(new Vector2(-1.4f, 0), 7).Eased(Ease.InOutSine);
    }

    Story Overflow(Vector2 from)
    {
        for (var i = 0; i < Fountain; i++)
        {
            var coin = Put("Coin", new SpriteRenderer(Island.Look.Coin) { Order = 45 }, from);
            var to = new Vector2(Chance.Range(-7f, 7.4f), Course.Ground + Chance.Range(-0.9f, 0.1f));
            coin.TurnBy(Chance.Range(-400f, 400f), 1.1f);
            // A coin flies for 1.1 seconds but the next starts after 0.16, so about seven are in
            // the air at once.
            coin.JumpTo(to, Chance.Range(3.4f, 5.4f), 1.1f).Eased(Ease.Linear);
            yield return Wait.Seconds(0.16f);
        }
    }
}
