namespace VEM.Items;

/// <summary>What the player has received from a pack, a purchase or an exchange.</summary>
public sealed class PopupGetItemResultModel : PopupRewardListModel
{
    const string BoxNote = "※所持上限を超えた分は、プレゼントボックスに送られます。";

    /// <summary>Whether characters were converted into pieces.</summary>
    public bool IsChangePiece { get; init; }

    public override IEnumerable<string> Notes() => IsChangePiece ? [BoxNote, PieceNote] : [BoxNote];

    /// <param name="rows">
    /// Any records that <see cref="RewardDetail.Of"/> can read. A record without a count stands for a single item.
    /// </param>
    public void InjectData(IEnumerable<object> rows) =>
        SetRows(rows.Select(RewardDetail.Of).Select(row => row with { IsTransformed = true, Count = Math.Max(1, row.Count) }));

    public void InjectText(ShopType type)
    {
        var (title, message) = type switch
        {
            ShopType.Purchase => ("購入完了", "以下のアイテムを購入しました。"),
            ShopType.Exchange => ("交換完了", "以下のアイテムを交換しました。"),
            _ => ("", ""),
        };
        SetText(title, message);
    }
}

/// <summary>Lists the rewards of a <see cref="PopupGetItemResultModel"/>.</summary>
public sealed class PopupGetItemResultPresenter() : PopupRewardListPresenter("Assets/Prefabs/Popup/Common/PopupGetItemResult.prefab");
