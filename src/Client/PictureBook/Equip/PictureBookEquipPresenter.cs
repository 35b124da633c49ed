namespace VEM.PictureBook;

/// <summary>
/// The collection of equipment. When it opens, new equipment is reported to the server as seen, but its marks stay until the player leaves.
/// </summary>
[SubScreen(PictureBookRootSubPresenterType.Equip, "Assets/Prefabs/View/PictureBook/PictureBookEquipView.prefab")]
public sealed class PictureBookEquipPresenter(PictureBookEquipModel model, PictureBookEquipView view, PictureBookRootModel root)
    : CollectionPresenter<PictureBookEquipModel, PictureBookEquipView>(model, view, root)
{
    protected override TextType Title => TextType.PICTUREBOOK_EQUIP;
    protected override bool UsesHeaderElements => true;

    protected override async Task Setup()
    {
        await TryFetch<PictureBookEquipNoticeRepository>(ApiName.PictureBookEquipNotice);
        await base.Setup();
    }

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.Pages.OnClickArrow, view.Pages.Turn, Se.Select);
        On(view.OnClickList, Choose, Se.Select);
        On(view.OnHoldList, index => OpenEquipDetailPopup(model.SubListModel[index].EquipData), Se.Select);
    }

    protected override Task OnTabShown()
    {
        view.UpdateStatus(model.UpdateSelectIcon(0), phase: 0);
        view.UpdateList(model, isReset: true);
        return Task.CompletedTask;
    }

    Task OpenEquipDetailPopup(EquipDataModel piece) => Ask<PopupEquipDetailPresenter>(new PopupEquipDetailModel(piece.Id));

    void Choose(int index)
    {
        view.UpdateStatus(model.UpdateSelectIcon(index), view.Pages.Phase);
        view.UpdateList(model, isReset: false);
    }
}
