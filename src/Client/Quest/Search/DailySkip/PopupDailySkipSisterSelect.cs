namespace VEM.Quest;

/// <summary>Applies sisters to the all-skip, and points the way to those who can't help yet.</summary>
public sealed class PopupDailySkipSisterSelectPresenter()
    : PopupPresenterBase<PopupDailySkipSisterSelectModel, PopupDailySkipSisterSelectView>(
        "Assets/Prefabs/Popup/Quest/DailySkip/PopupDailySkipSisterSelectView.prefab"
    )
{
    protected override async Task Setup(PopupDailySkipSisterSelectModel model, PopupDailySkipSisterSelectView view)
    {
        await view.UpdateView(model);
        On(view.OnClickList, touch => Press(model.Rows.First(row => row.GetIdValue() == touch.Id)), Se.Select);

        void Press(PopupDailySkipSisterSelectListItemModel row)
        {
            if (row.BtnType != DailySkipSisterSelectBtnType.Apply)
            {
                model.Visited = row;
                Answer(DialogButton.Close);
            }
            else if (model.Toggle(row))
            {
                view.UpdateApplied(model);
            }
            else
            {
                OpenSimplePopup($"適用できるシスターは{PopupDailySkipSisterSelectModel.ApplyMaxCount}人までです");
            }
        }
    }
}
