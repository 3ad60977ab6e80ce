using Sounds = Corvanta.Games.Runners.JumpRun.GMJumpAudioDB.NAME;

namespace Corvanta.Games.Runners.JumpRun;

/// <summary>A pirate looks for his gold. In the end there is more of it than a chest can hold.</summary>
[Scene("Pirate Jump"), NeedsLesson]
public sealed class PirateJump() : TrayRun(Island.Look, Colour.Teal)
{
    const int Fountain = 18;

    // He leaps ashore from his ship.
    private protected override Story Appear()
    {
        var size = Runner.Object.LocalScale;
        Runner.Object.Position = new Vector3(5.4f, -0.6f, 0);
        Runner.Object.LocalScale = size * 0.2f;
        Runner.Object.ScaleTo(size, 1.1f).Eased(Ease.InQuad);
        yield return Runner.LeapHome(1.1f, 3);
        Sounds.Land.Play();
    }

    private protected override Story Celebrate()
    {
        yield return Wait.For(ComeForward());
        var place = Course.Middle + new Vector2(3.1f, 0);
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
            yield return slot.JumpTo(place + new Vector2(0, 1.2f), 1.2f, 0.6f).Eased(Ease.Linear);
            Sounds.CollectCoin.Play();
            yield return slot.Say();
            slot.Object.IsOn = false;
        }
        StartRoutine(Overflow(place + Vector2.UnitY));
        yield return Say(Sounds.GM_End);
        yield return Dance();
    }

    Story Overflow(Vector2 from)
    {
        for (var i = 0; i < Fountain; i++)
        {
            var coin = Put("Coin", new SpriteRenderer(Island.Look.Coin) { Order = 45 }, from);
            var to = new Vector2(Chance.Range(-7f, 7.4f), Course.Ground + Chance.Range(-0.9f, 0.1f));
            coin.TurnBy(Chance.Range(-400f, 400f), 1.1f);
            coin.JumpTo(to, Chance.Range(3.4f, 5.4f), 1.1f).Eased(Ease.Linear);
            yield return Wait.Seconds(0.16f);
        }
    }
}
