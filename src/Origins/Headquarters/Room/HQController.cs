using Corvanta.ArtApp;
using Corvanta.HQ.Memories;
using Corvanta.OriginDataSystem;
using Corvanta.PetRoom;
using Corvanta.Zadarid.StoryBooks;
using Key = Corvanta.ProgressionSystem.LostCompass.Key;
using Mission = Corvanta.Zadarid.MiniMission.Mission;
using Rooms = Corvanta.HQ.HQRotationController.Scene;

namespace Corvanta.HQ;

/// <summary>
/// The room itself. It first shows the corner to which the child's way led, then the whole of it; Pellix has his say, and
/// then its things are ready to be tapped.
/// </summary>
public sealed class HQController(PellixInHQ pellix, PetInHQ pet, Key key, IReadOnlyList<HQThing> things)
    : HQControllerBase
{
    const string ComingFromWorldScreen = nameof(ComingFromWorldScreen);
    const string FromProfileSelection = nameof(FromProfileSelection);
    const float CloseUp = 2.9f;
    const int ManyColours = 4;

    static readonly (string Scene, string Dialog)[] scenesToDialogs =
    [
        ("ChildProfileSelectionScn", FromProfileSelection),
        ("WorldAustraliaReef_OX", "FromOpening"),
        ("Memories", "FromComic"),
        ("Comic", "FromComic"),
        ("LostCompass", "FromComic"),
        ("ArtAppWorldMenu", "FromArtApp"),
        ("_Menu", "FromArtApp"),
        ("GameStoryBook", "FromStoryBooks"),
        ("StoryBookLoading", "FromStoryBooks"),
        // It was only looked at.
        ("PassportScene", "FromMapRoom"),
        ("PetRoom", "FromPetRoom"),
        ("CatchThePet", "FromCatchThePet"),
        ("GameRevoVer", "FromHeroPop"),
        ("Vedud", "FromSpeechRobot"),
    ];

    // What the child sees first after those, in the middle of the screen.
    static readonly Dictionary<string, Vector2> corners = new()
    {
        ["FromComic"] = HQScenery.Memories,
        ["FromArtApp"] = HQScenery.Easel,
        ["FromPetRoom"] = HQScenery.Basket,
        ["FromCatchThePet"] = HQScenery.Basket,
    };

    // He knows how far the two have come.
    static string Greeting =>
        Progression.Completion >= 0.5f ? "HalfABit"
        : Progression.CurrentLevel > 0 ? "GrowingKey"
        : FromProfileSelection;

    public override void OnTransitionedTo(Rooms from)
    {
        base.OnTransitionedTo(from);
        key.Show(Progression.CurrentLevel);
        StartRoutine(PlayStartupAnimations(from));
    }

    public override void OnTransitionAway()
    {
        base.OnTransitionAway();
        StopAllRoutines();
        EnableObservables(false);
    }

    internal static string DialogFor(string lastScene, Rooms from) =>
        from switch
        {
            Rooms.MapRoom => "FromMapRoom",
            Rooms.KeyHanger => "FromKeyHanger",
            _ => scenesToDialogs.FirstOrDefault(entry => lastScene.Contains(entry.Scene)).Dialog
                ?? ComingFromWorldScreen,
        };

    /// <summary>Whoever has only looked around hears nothing of what it has done.</summary>
    /// <param name="hasSeenStory">A book, or a part of the story on the wall.</param>
    internal static string LineFor(string dialog, bool hasSeenStory, int colours, bool hasKeyGrown) =>
        dialog switch
        {
            "FromStoryBooks" or "FromComic" when !hasSeenStory => "FromMapRoom",
            "FromArtApp" when colours == 0 => "FromMapRoom",
            "FromArtApp" when colours >= ManyColours => "ManyColors",
            "FromKeyHanger" when hasKeyGrown => "GrownKey",
            FromProfileSelection => Greeting,
            _ => dialog,
        };

    static bool HasSeenStory =>
        (ModuleRegistry.Instance.GetModuleOrNull<ISceneHistory>()?.GetHistoryStack() ?? [])
            .SkipLast(1)
            .Reverse()
            .TakeWhile(scene => !scene.StartsWith("HQ"))
            .Any(scene =>
                scene == StoryBookDummyLoading.SceneName
                || scene != MemoriesController.SceneName && DialogFor(scene, Rooms.HQ) == "FromComic"
            );

    // Since the child came from it the last time.
    static bool HasKeyGrown()
    {
        var seen = $"KeySeen{DataSystem.ChildID}";
        var before = Settings.GetInt(seen);
        Settings.SetInt(seen, Progression.CurrentLevel);
        return Progression.CurrentLevel > before;
    }

    Story PlayStartupAnimations(Rooms from)
    {
        var dialog = DialogFor(SceneBefore.Name, from);
        if (corners.TryGetValue(dialog, out var corner))
            yield return Wait.For(CameraZoomOut(corner));
        yield return pellix.PopIn();
        var idea = ChooseIdea();
        // That is what the child was called home for.
        var isInvited = dialog == "FromMapRoom" && idea != NextIdea.Flight && !Countdown.IsTooLateToInvite;
        var speech = isInvited
            ? pellix.Say(CallOf(idea))
            : pellix.PlayDialog(
                LineFor(dialog, HasSeenStory, ArtRoom.ColoursUsed, from == Rooms.KeyHanger && HasKeyGrown())
            );
        ArtRoom.ColoursUsed = 0;
        // He speaks of it: it goes on until he has finished, and once more.
        for (var isLast = false; !isLast; )
        {
            isLast = speech.IsOver;
            foreach (var thing in things)
            {
                thing.Glow();
                yield return Wait.Seconds(0.15f);
            }
            EnableObservables(true);
        }
        if (!isInvited && pet.Greet() is { } greeting)
            yield return pellix.Say(greeting);
        yield return Wait.For(
            pellix.Call(
                things
                    .OrderBy(thing => thing.Role != CueRole.Wanted)
                    .ThenBy(_ => Chance.Value)
                    .Select(thing => (CallOf(thing.Object.Name), CallTo(thing)))
                    .ToList()
            )
        );
    }

    string ChooseIdea()
    {
        var idea = NextIdea.Now;
        foreach (var thing in things.Where(thing => thing.Role != CueRole.Toy))
            thing.Role = thing.Object.Name == idea ? CueRole.Wanted : CueRole.Exit;
        NextIdea.Note(idea);
        return idea;
    }

    static string CallOf(string thing) =>
        thing switch
        {
            NextIdea.Ticket when Mission.Next != null => "Ticket peeks out",
            NextIdea.Bunnies when PetSaveManager.LoadPetSaveData().AvailableBunnies < 1 => "Shy basket",
            _ => thing,
        };

    Action CallTo(HQThing thing) =>
        () =>
        {
            thing.Glow();
            if (thing.Role == CueRole.Wanted)
                pellix.PointAt(thing);
        };

    static Story CameraZoomOut(Vector2 corner)
    {
        var camera = Camera.Main;
        var room = 16 / 10f * (Camera.UsualSize - CloseUp);
        var start = Vector2.Clamp(corner, new(-room, CloseUp - 5), new(room, 5 - CloseUp));
        (camera.Size, camera.Object.LocalPosition) = (CloseUp, new Vector3(start, camera.Object.LocalPosition.Z));
        yield return Wait.Seconds(1.2f);
        camera.ZoomTo(Camera.UsualSize, 1.2f).Eased(Ease.InOutCubic);
        yield return camera.MoveTo(Vector2.Zero, 1.2f).Eased(Ease.InOutCubic);
    }

    void EnableObservables(bool areOpen)
    {
        foreach (var thing in things)
            thing.IsOpen = areOpen;
    }
}
