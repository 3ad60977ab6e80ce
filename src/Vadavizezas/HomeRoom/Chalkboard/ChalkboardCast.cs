using Corvanta.Look.Screens;
using static Corvanta.Dovodizudud.HomeRoom.BlackBoardZoomedIn;
using static Corvanta.Dovodizudud.HomeRoom.CanvasHolder;

namespace Corvanta.Dovodizudud.HomeRoom;

/// <summary>Builds the small board, the large one, and the drawing that goes from one to the other.</summary>
static class ChalkboardCast
{
    const float Flies = 4.6f;
    const float ChalksApart = 1.3f;

    /// <summary>Wider than the board: a stroke may begin beside it, and a hand may rest there.</summary>
    const float Reach = 14;

    static readonly StateChart hanging = new StateChart()
        .State(new KeyedClip("Above").Y((0, Flies)))
        .On(BlackBoardFeature.Down, to: FeatureMoves.Idle)
        .And("WarmUp", true)
        .On(BlackBoardFeature.Down, to: "Falling")
        .State(
            new KeyedClip("Falling")
                .Y((0, Flies), (0.55f, 0, Ease.OutBack))
                .Turn((0.3f, 0), (0.5f, 4), (0.75f, -2), (1, 0))
        )
        .Then(FeatureMoves.Idle)
        .Resting(new KeyedClip("Sway").Y((0, 0)).Turn((0, 0), (2, 1.2f), (4, 0)).Looping());

    static readonly StateChart popping = StateChart.Of(
        new KeyedClip("Away").Scale((0, 0)),
        new KeyedClip(PopIn).Scale((0, 0), (0.25f, 1, Ease.OutBack)),
        new KeyedClip(PopOut).Scale((0.15f, 0)),
        new KeyedClip("Pulse").Scale((0, 1), (0.25f, 1.15f), (0.5f, 1))
    );

    public static BlackBoardFeature PutIn(HomeRoomBindings room)
    {
        var hook = new StageObject("Chalkboard", room.Room)
        {
            LocalPosition = new Vector3(HomeRoomScenery.ChalkboardCentre, 0),
        };
        var board = hook.PutSprite("Board", FeatureScenery.SmallBoard, new Vector2(0, Flies), Depth.Features).Object;
        board.Add(new BoxCollider { Size = new(3.3f, 2.5f) });
        var rim = board.PutSprite("Rim", FeatureScenery.BoardRim, default, Depth.Features - 1);
        room.outlineComponents.Add(board.Add(new HomeRoomFeatureOutlineComponent(rim)));

        var small = board.Put("Slate", new SortingGroup { Order = Depth.Features + 1 }).Sized(0.25f).Object;
        var canvas = PutCanvas(small);
        hook.Add(new ActivityLoader(room.settings));
        hook.Add(new ActivitySaver());
        var closeUp = PutCloseUp(room, canvas, small.Add(new CanvasHolder(BoardType.SHOW, canvas)));
        return board.Add(
            new BlackBoardFeature(room.settings, canvas, closeUp)
            {
                featureAnimator = board.Add(new Animator(hanging)),
                featureInteractable = board.Add(new RoomInteractable { tapFeedback = hook }),
            }
        );
    }

    static FeatherPaint PutCanvas(StageObject holder)
    {
        var drawing = new StageObject("Drawing", holder);
        var canvas = drawing.Add(new FeatherPaint { Order = 1, duster = drawing.Put("Duster", new Duster()) });
        drawing.Add(new BoxCollider { Size = new(Reach, 8), Enabled = false });
        drawing.Add(
            Cue.Trace([new(-3, -1), new(-1, 2), new(1, -2), new(3, 1)], CueRole.Toy).While(() => canvas.isInputEnabled)
        );
        return canvas;
    }

    static BlackBoardZoomedIn PutCloseUp(HomeRoomBindings room, FeatherPaint canvas, CanvasHolder small)
    {
        var sheet = CloseUp.PutSheet(room.Room, "Large board", SlideDownState, SlideUpState);
        var board = sheet.Object.PutSprite("Board", FeatureScenery.Board, new Vector2(0, 0.7f), 0).Object;
        // A finger that just misses a chalk must not close the board.
        board.Add(new BoxCollider { Size = new(Reach, 10), Offset = new(0, -0.7f) });
        var chalks = FeatureScenery.Chalks.Select(
            (chalk, i) => PutButton(chalk, i, -5.1f + i * ChalksApart, Ridav.DrawModes.COLOR)
        );
        return sheet.Object.Add(
            new BlackBoardZoomedIn(room, canvas)
            {
                featureAnimator = sheet,
                chalkAnimators =
                [
                    .. chalks,
                    PutButton(FeatureScenery.Duster, FeatureScenery.Chalks.Count, 4.7f, Ridav.DrawModes.ERASER),
                ],
                holderToShow = small,
                holderToDraw = board.Put("Slate", new CanvasHolder(BoardType.DRAW, canvas)),
            }
        );

        Animator PutButton(Sprite picture, int number, float x, Ridav.DrawModes mode)
        {
            var button = board.Put(picture.Name, new SortingGroup { Order = 2 }, new Vector2(x, -4.6f)).Object;
            button.PutSprite("Picture", picture, default, 0);
            button.Add(new BoxCollider { Size = new(mode == Ridav.DrawModes.ERASER ? 2.4f : ChalksApart, 1.8f) });
            canvas.brushes.Add(button.Add(new Ridav(canvas, room.settings, number + 1, mode)));
            return button.Add(new Animator(popping));
        }
    }
}
