/*
 * Presents one draw, which folds out to its characters. Show fills in the texts but only stores
 * the characters; the first Toggle turns them into rows, and later ones just flip the visibility.
 * The caller of Toggle has to arrange the surrounding column afterwards, since the row arranges
 * only its own layouts.
 */
namespace VEM.Gacha;

/// <summary>A gacha draw in the history. The rows of its characters are created when it is first opened.</summary>
[FromTemplate]
public sealed class PopupGachaHistorySubListItemView : Component
{
    VerticalLayout layout = null!;
    VEMTextLabel gachaNameText = null!;
    VEMTextLabel historyTimeText = null!;
    VEMTextLabel gachaButtonNameText = null!;
    ButtonWrapper showCharaListButton = null!;
    SceneObject closedArrow = null!;
    SceneObject openArrow = null!;
    VerticalLayout charaList = null!;

    [FromTemplate]
    Template charaTemplate = null!;

    /// <summary>
    /// Characters that have no row yet: set by Show, emptied by Toggle so that reopening doesn't
    /// add them twice.
    /// </summary>
    EmissionUnitEntity[] unlisted = [];

    public Observable<Unit> OnClick => showCharaListButton.OnClick;

    public void Show(GachaHistoryEntity draw)
    {
        gachaNameText.SetText(draw.gacha_name);
        // A date that can't be read falls back to the default DateTime and prints as 0001/01/01
        // 00:00.
        historyTimeText.SetText(FormattableString.Invariant($"{GachaDates.Read(draw.hst_date) ?? default:yyyy/MM/dd HH:mm}"));
        gachaButtonNameText.SetText(draw.button_name);
        unlisted = draw.emission_unit_list;
        layout.Arrange();
    }

    public void Toggle()
    {
        bool isOpen = !charaList.Object.ActiveSelf;
        charaList.Object.SetActive(isOpen);
        openArrow.SetActive(isOpen);
        closedArrow.SetActive(!isOpen);
        foreach (EmissionUnitEntity unit in unlisted)
            charaTemplate.Instantiate<PopupGachaHistoryCharaView>(charaList.Object).Show(unit);
        unlisted = [];
        charaList.Arrange();
        layout.Arrange();
    }
}
