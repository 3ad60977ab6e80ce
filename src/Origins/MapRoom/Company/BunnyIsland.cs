/*
 * Offers a burrow to tap and a routine that plays the thanks. A tap asks the room to select the
 * island and sparkles if the room refuses. Thank takes its turn from a saved number, raises the
 * bunnies one after another, keeps them busy, then removes them and saves the next number.
 */
using Corvanta.Look.Cast;

namespace Corvanta.MapRoom;

/// <summary>
/// The island of the hungry bunnies, which hangs beside the globe. When a child comes back from feeding them, they thank
/// it, in five ways by turns.
/// </summary>
sealed class BunnyIsland(MapRoomHandler room) : Component, IPressed
{
    const string _bunnyAnimIndex = "bunnyAnimIndex";
    const int Bunnies = 3;
    const float SecondsOfAnEnding = 5;

    // How they thank.
    static readonly string[] endings = ["cheer", "peek", "hop", "wave", "sleep"];

    readonly SpriteRenderer burrow = new(MapRoomScenery.Burrow);

    public static Asset[] Needs => [Friends.Bunny];

    public void OnPressed(Pointer pointer)
    {
        burrow.PunchTurn(5, 0.8f, vibrato: 5);
        if (!room.SelectCountry(GlobeLocationData.GetGlobeLocation("BunnyIsland")!))
            pointer.Sparkle();
    }

    /// <summary>The bunnies come out.</summary>
    public Story Thank()
    {
        var ending = Settings.GetInt(_bunnyAnimIndex, 1);
        SFXPlayer.Play($"BunnyIsland{ending}");
        var bunnies = Enumerable.Range(0, Bunnies).Select(PutBunny).ToList();
        foreach (var bunny in bunnies)
        {
            // Turns count from 1, the array from 0: turn 2 plays "peek". The clamp keeps an odd
            // saved number within the array.
            bunny.Play(endings[Math.Clamp(ending, 1, endings.Length) - 1]);
            yield return bunny.MoveBy(new Vector2(0, 0.9f), 0.3f).Eased(Ease.OutBack);
        }
        for (var time = 0f; time < SecondsOfAnEnding; time += Clock.Delta)
        {
            // A bunny that has fallen back to idle starts its act again.
            foreach (var bunny in bunnies.Where(bunny => bunny.Doing == "idle"))
                bunny.Play(endings[Math.Clamp(ending, 1, endings.Length) - 1]);
            yield return Wait.Frame;
        }
        bunnies.ForEach(bunny => bunny.Object.Destroy());
        // After 5 comes 1. Saved last, so thanks that are cut short keep their turn.
        Settings.SetInt(_bunnyAnimIndex, ending >= endings.Length ? 1 : ending + 1);
    }

    protected override void OnCreated()
    {
        Object.Put("Burrow", burrow);
        Object.Add(new BoxCollider(3, 2.2f));
        Object.Add(Cue.Tap(CueRole.Exit));
    }

    Actor PutBunny(int seat)
    {
        // Seats 0, 1 and 2 stand at -0.95, 0 and 0.95.
        var bunny = Object.Put("Bunny", new Actor(Friends.Bunny), new Vector2(0.95f * (seat - 1), -1.45f));
        bunny.Object.LocalScale = new Vector3(0.55f, 0.55f, 1);
        return bunny;
    }
}
