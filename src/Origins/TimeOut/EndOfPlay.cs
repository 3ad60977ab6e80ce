using Corvanta.ArtApp;
using Corvanta.HQ;
using Corvanta.HQ.ArtAppWorld;
using Corvanta.HQ.Memories;
using Corvanta.PetRoom;
using Corvanta.WorldScreens.Impl;
using Corvanta.Zadarid.Passport;
using Corvanta.Zadarid.StoryBooks;

namespace Corvanta.Zadarid.TimeOut;

/// <summary>
/// Waits until the child has finished what it is doing, and nothing is going on in the room. Games, stories and journeys
/// are played to their end: they lead to a room.
/// </summary>
sealed class EndOfPlay : IEndOfPlay
{
    const float SecondsOfRest = 3;

    // Over a picture or a book that lies open. Both are kept as they are.
    const float SecondsOfRestOverWork = 20;

    [BuiltIn(Constants.PLATFORM_ORIGIN)]
    public static IEndOfPlay Instance { get; } = new EndOfPlay();

    public bool TryToEnd()
    {
        var night = Theatre.Keep<Night>();
        if (Input.IsPressed)
            night.LastTouch = Clock.Time;
        var rest = Find.All<Storyboard>().Find(room => room.Object.Scene == Scenes.Active) is { } room
            ? RestIn(room)
            : null;
        if (rest == null || Clock.Time - night.LastTouch < rest || Ducking.IsAnyoneHeard() || !ITimeOutHost.IsQuiet)
            return false;
        // While the night is being cut out, the child may well open another game.
        night.Coming ??= Workers.Run(Bedtime.Template.Hold);
        if (!night.Coming.IsCompleted)
            return false;
        night.Coming = null;
        Find.All<ITimeOutHost>().ForEach(host => host.MakeWay());
        Bedtime.Template.Copy().Need<Bedtime>().Begin(isAsleep: false);
        Bedtime.Template.Release();
        return true;
    }

    // So long its hands must have been still. None where the day does not end.
    static float? RestIn(Storyboard room) =>
        room switch
        {
            // Its points are about to be shown.
            WorldScreenController => Constants.IS_CURRENT_GAME_COMPLETED ? null : 0,
            ArtRoom => SecondsOfRestOverWork,
            GameStoryBook => Find.First<InGameStoryBook>() == null ? SecondsOfRest : SecondsOfRestOverWork,
            HeadquartersScene
            or MapRoom.MapRoomScene
            or MemoriesController
            or PassportScene
            or ArtAppWorldController
            or ArtMenu
            or ActivityScreen
            or Gallery
            or PetRoomScene => SecondsOfRest,
            _ => null,
        };

    sealed class Night
    {
        public Task? Coming { get; set; }

        public double LastTouch { get; set; } = Clock.Time;
    }
}
