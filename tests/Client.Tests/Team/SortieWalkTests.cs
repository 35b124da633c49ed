namespace VEM.Tests;

public sealed class SortieWalkTests : SortieSceneTestBase
{
    [Theory]
    [InlineData(Presenter.Quest)]
    [InlineData(Presenter.Team)]
    public void No_row_of_taps_leaves_a_dead_screen(Presenter scene) =>
        new Walk(play, scene) { Elements = () => scene == Presenter.Quest ? WayTo(StageId(1, 1)) : null }.Take(taps: 250, proof: () =>
        {
            // The random taps may have ended on any sub-screen of the scene.
            if (!play.Sees("SisterDetail"))
                play.GoTo(scene, scene == Presenter.Quest ? WayTo(StageId(1, 1)) : null);
            play.Tap("SisterDetail");
            play.Back();
        });
}
