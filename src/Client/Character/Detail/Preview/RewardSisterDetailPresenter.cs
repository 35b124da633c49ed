namespace VEM.Character;

/// <summary>
/// The detail screen of a sister who is a reward or a product. To use it in another scene, add a <c>[SubScreen]</c> for it to the scene's
/// root presenter, and implement <see cref="IPreviewHost"/> in the scene's model.
/// </summary>
[SubScreen(StandAloneDetail.Sister, SisterDetailView.Template)]
public sealed class RewardSisterDetailPresenter(SisterDetailModel model, SisterDetailView view, IPreviewHost host)
    : PreviewPresenter<SisterModel, SisterDetailModel, SisterDetailView>(model, view, host)
{
    /// <summary>The affiliation whose background is shown behind all sisters, because sisters have no affiliation.</summary>
    const int Backdrop = 2;

    RewardSisterDetailStatusView page = null!;

    protected override string GrownText => "最大育成";
    protected override TextType Title => TextType.SISTER_DETAIL;

    protected override async Task<IEnumerable<SisterModel>> FetchEntries()
    {
        var request = new RewardSisterDetailRequestEntity { sister_unit_id = Preview.Id };
        var answer = await Fetch(ApiName.RewardSisterDetail, request);
        return answer.result.detail_sister_list.sister_unit_list.Select(SisterModel.Of);
    }

    protected override async Task Arrange() => page = await ShowPage<RewardSisterDetailStatusView>(RewardSisterDetailStatusView.Template);

    protected override Task ShowPictures() => Task.WhenAll(view.UpdateSister(model.Sister), view.Background.Show(Backdrop));

    protected override void UpdateView()
    {
        view.UpdateName(model.Sister);
        page.UpdateView(model.Sister);
    }
}
