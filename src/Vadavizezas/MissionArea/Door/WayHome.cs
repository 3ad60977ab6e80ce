using Corvanta.Dovodizudud.HomeRoom;
using Corvanta.Look.Paper;
using Corvanta.MissionArea.SpotTheBot;

namespace Corvanta.MissionArea;

/// <summary>Leaves the area for the home room, behind a cover.</summary>
public sealed class WayHome(Cover cover)
{
    const string HomeRoom = "HomeRoom";
    const int Tries = 2;
    const float CoverSeconds = 0.5f;

    /// <summary>If the room will not open, the cover does, and the child can play on here.</summary>
    /// <param name="staying">Called in that case, while the cover is still closed.</param>
    public Story Go(Action? staying = null)
    {
        InputController.DisableInput();
        SpotTheBotAudioDB.NAME.BGM.FadeOut(CoverSeconds);
        // Since the last game the sheet is of that game's paper, and the home room's takes its place.
        (cover as PaperCover)?.Paper = Colour.Teal;
        yield return cover.Close(CoverSeconds);
        var before = MissionAreaManager.GetTransitionState();
        MissionAreaManager.SetTransitionState(TransitionStates.FromMissionArea);
        for (var attempt = 0; attempt < Tries; attempt++)
        {
            var load = Bundles.SceneManager.LoadScene(HomeRoom, LoadMode.Additive);
            yield return Wait.Until(() => load?.IsOver ?? true);
            if (load?.Scene is not { } room)
                continue;
            Scenes.Active = room;
            Scenes.Unload(cover.Object.Scene);
            HomeRoomPortal.Events.Raise(nameof(HomeRoomPortal.OnTransitionToHomeRoom));
            yield break;
        }
        MissionAreaManager.SetTransitionState(before);
        staying?.Invoke();
        SpotTheBotAudioDB.NAME.BGM.Play();
        yield return cover.Open(CoverSeconds);
        InputController.EnableInput();
    }
}
