using Corvanta.WorldScreens.VCT;

namespace Corvanta.Attic.Tests;

public sealed class SceneStoryTests
{
    [Fact]
    public void A_story_of_states_goes_on_where_the_child_left_it()
    {
        using var show = new Rehearsal();
        List<string> told = [];
        show.Write("World", Cast);

        show.Open("World");
        show.Play(1);
        Find.First<Button>()!.Clicked.Run();
        show.Play(1);
        show.Open("World");
        show.Play(1);

        Assert.Equal(["asleep", "woken", "awake", "awake"], told);

        void Cast()
        {
            var bell = new StageObject("Bell").Add(new Button());
            var story = new StageObject("Story");
            story.Add(
                new PersistentFSM(
                    "cat",
                    new State("Asleep")
                    {
                        OnEnter = [Tell("asleep")],
                        OnExit = [Tell("woken")],
                        Checks =
                        [
                            new(
                                story.Put("Bell rings", new VCTConditionButtonClicked(bell)),
                                [story.Put("Wake", new VCTBehaviourChangeToState("Awake"))]
                            ),
                        ],
                    },
                    new State("Awake") { OnEnter = [Tell("awake")] }
                )
            );

            VCTBehaviour Tell(string word) =>
                story.Put(word, new VCTBehaviourSceneEvent { Event = { () => told.Add(word) } });
        }
    }
}
