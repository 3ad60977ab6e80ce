/*
 * Puts the table into the room with a row of keys, each over a glow, and drives their light with
 * one state chart. PutIn names the sprites Glow0, Key0 and so on, and Wave addresses the parts of
 * its clips by the same names, so the two must change together. The glows have no size in Dark
 * until Enter is triggered; Enter, TapOnMe and Played all run on into the Glowing loop.
 */
using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The table with its five keys, which light up one after another, and leap when they are touched.</summary>
public static class RobinsTable
{
    public const string Enter = "KeyboardGlowing_Enter";
    public const string TapOnMe = "KeyboardGlowing_TapOnMe";

    const string Glowing = "Glowing";
    const string Played = "Played";
    const float KeySpacing = 0.72f;
    const float KeyHeight = -0.56f;

    static readonly StateChart chart = new StateChart()
        .State(Wave("Dark", (clip, _) => clip.Scale((0, 0))))
        .Triggered(Wave(Enter, (clip, t) => clip.Scale((0, 0), (t, 0), (t + 0.15f, 1.25f), (t + 0.3f, 1))))
        .Then(Glowing)
        .State(
            Wave(Glowing, (clip, t) => clip.Scale((0, 1), (t * 2, 1), (t * 2 + 0.3f, 1.14f), (t * 2 + 0.6f, 1)))
                .Lasting(2.4f)
                .Looping()
        )
        .State(
            Wave(
                TapOnMe,
                (clip, t) =>
                    clip.Scale((0, 1), (t, 1), (t + 0.15f, 1.8f), (t + 0.4f, 1), (t + 0.55f, 1.8f), (t + 0.8f, 1))
            )
        )
        .Then(Glowing)
        .State(
            Wave(
                Played,
                (clip, t) => clip.Scale((0, 1), (t, 1), (t + 0.1f, 1.9f), (t + 0.4f, 1)),
                (clip, t) => clip.Y((0, KeyHeight), (t, KeyHeight), (t + 0.1f, KeyHeight + 0.3f), (t + 0.3f, KeyHeight))
            )
        )
        .Then(Glowing);

    public static Animator PutIn(StageObject room)
    {
        var table = room.PutSprite("Table", HomeRoomScenery.Table, HomeRoomScenery.TableTop, Depth.Table).Object;
        foreach (var (i, key) in HomeRoomScenery.Keys.Index())
        {
            var place = new Vector2(i.CenterAlign(HomeRoomScenery.Keys.Count) * KeySpacing, KeyHeight);
            table.PutSprite($"Glow{i}", HomeRoomScenery.KeyGlow, place, Depth.Table + 1);
            table.PutSprite($"Key{i}", key, place, Depth.Table + 2);
        }
        table.Add(new BoxCollider { Size = new(4.5f, 2.2f), Offset = new(0, -1.02f) });
        var keys = table.Add(new Animator(chart));
        table.Add(new RoomInteractable { tapFeedback = table, InteractionScale = 1.03f }).OnTouch += () =>
        {
            // Only the Glowing loop answers a touch: during Dark, Enter, TapOnMe or a leap still
            // under way nothing happens, so none of those clips is cut short.
            if (keys.StateName == Glowing)
                keys.Play(Played);
        };
        return keys;
    }

    /// <summary>The same move for every key's light, each a little later than its neighbour's, and for the key itself.</summary>
    static KeyedClip Wave(
        string name,
        Func<KeyedClip, float, KeyedClip> light,
        Func<KeyedClip, float, KeyedClip>? key = null
    )
    {
        var clip = new KeyedClip(name);
        for (var i = 0; i < HomeRoomScenery.Keys.Count; i++)
        {
            // The keys start at 0.02, 0.12, 0.22 seconds and so on. Glowing doubles this, so its
            // third swell runs from 0.44 to 1.04.
            var after = 0.02f + 0.1f * i;
            clip = light(clip.Part($"Glow{i}"), after);
            // Without a key move neither the call nor its argument is evaluated, so the clip gains
            // no Key part and the keys stay still.
            clip = key?.Invoke(clip.Part($"Key{i}"), after) ?? clip;
        }
        return clip;
    }
}
