/*
 * Lists the journeys in a menu with a time from 10 to 20 seconds, and opens the one that is
 * picked.
 */
using Corvanta.Tools;

namespace Corvanta.LoadingScreens;

/// <summary>Each journey to a world, as long as it is to last.</summary>
[Scene("LoadingScreensMenu"), NeedsHandOver]
public sealed class LoadingScreensMenu()
    : TestersMenu("Time", least: 10, most: 20, unit: " secs", [.. journeys.Select(journey => (journey, journey))])
{
    static readonly string[] journeys =
    [
        "AvoidClouds",
        "AusReefTravel",
        "JuiceMaker",
        "BackgroundChange",
        "BackgroundChangeReskin",
        "TracingLines",
        "CollectingStars",
        "CatchingFireworks",
        "BlowingUpRocketsReskin",
        "StampedeAway",
    ];

    protected override void Open(string scene, int chosen)
    {
        // Stored before the scene is loaded, so that the time is already there when the journey
        // starts.
        Settings.SetInt("Timer", chosen);
        Scenes.Load(scene);
    }
}
