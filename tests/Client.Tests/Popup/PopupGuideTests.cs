namespace VEM.Tests;

public sealed class PopupGuideTests : IDisposable
{
    readonly PlayHost play = new();

    public void Dispose() => play.Dispose();

    sealed class Guide : PopupPresenterBase
    {
        public Task Open(SubTutorialSceneType type) => ShowSubTutorial(type);

        protected override Task<bool> Build(int idx, SceneObject parent) => Task.FromResult(false);
    }

    /// <summary>
    /// No guide has a page for adults only, so both ratings see the same pages. For a guide that the server doesn't know, the client shows
    /// its two default pages.
    /// </summary>
    [Theory]
    [InlineData(34, GameRatingType.general, 3)]
    [InlineData(34, GameRatingType.adult, 3)]
    [InlineData(900, GameRatingType.adult, 2)]
    public void A_popup_opens_the_guide_of_the_players_rating(int type, GameRatingType rating, int pages)
    {
        GameManager.Instance.SetRating(rating);
        new Guide().Open((SubTutorialSceneType)type).Forget();
        play.Settle();
        SceneObject guide = PopupController.GetLayer(PopupLayer.First)!.Children[^1];
        Assert.Equal(pages, guide.GetInChildren<CarouselIndicator>()!.Object.Children.Count(dot => dot.ActiveSelf));
    }
}
