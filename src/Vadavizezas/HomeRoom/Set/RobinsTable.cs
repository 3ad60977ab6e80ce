using Corvanta.Look.Screens;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>The table with its five keys, which light up one after another.</summary>
public static class RobinsTable
{
    public const string Enter = "KeyboardGlowing_Enter";
    public const string TapOnMe = "KeyboardGlowing_TapOnMe";

    const float KeySpacing = 0.72f;

    static readonly StateChart chart = new StateChart()
        .State(Wave("Dark", (clip, _) => clip.Scale((0, 0))))
        .Triggered(Wave(Enter, (clip, t) => clip.Scale((0, 0), (t, 0), (t + 0.15f, 1.25f), (t + 0.3f, 1))))
        .Then("Glowing")
        .State(
            Wave("Glowing", (clip, t) => clip.Scale((0, 1), (t * 2, 1), (t * 2 + 0.3f, 1.14f), (t * 2 + 0.6f, 1)))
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
        .Then("Glowing");

    public static Animator PutIn(StageObject room)
    {
        var table = room.PutSprite("Table", HomeRoomScenery.Table, HomeRoomScenery.TableTop, Depth.Table).Object;
        foreach (var (i, key) in HomeRoomScenery.Keys.Index())
        {
            var place = new Vector2(i.CenterAlign(HomeRoomScenery.Keys.Count) * KeySpacing, -0.56f);
            table.PutSprite($"Glow{i}", HomeRoomScenery.KeyGlow, place, Depth.Table + 1);
            table.PutSprite($"Key{i}", key, place, Depth.Table + 2);
        }
        table.Add(new BoxCollider { Size = new(4.5f, 2.2f), Offset = new(0, -1.02f) });
        table.Add(new RoomInteractable { tapFeedback = table, InteractionScale = 1.03f });
        return table.Add(new Animator(chart));
    }

    /// <summary>The same move for every key's light, each a little later than its neighbour's.</summary>
    static KeyedClip Wave(string name, Func<KeyedClip, float, KeyedClip> move) =>
        Enumerable
            .Range(0, HomeRoomScenery.Keys.Count)
            .Aggregate(new KeyedClip(name), (clip, i) => move(clip.Part($"Glow{i}"), 0.02f + 0.1f * i));
}
