namespace VEM.Quest;

/// <summary>The row of a stage: its number and name, its cost, and how well it was cleared.</summary>
[FromTemplate]
public sealed class QuestListItemView : ListItemViewBase<QuestSubListItemModel>
{
    /// <summary>How much slower each row slides in than the one above it.</summary>
    const float Lag = 0.18f;

    TimelinePlayer entrance = null!;
    VEMTextLabel headerText = null!;
    VEMTextLabel detailText = null!;

    /// <summary>The mark of the best rank that the player has reached.</summary>
    Image icon = null!;

    SceneObject isLocked = null!;
    SceneObject defaulPlate = null!;
    SceneObject nextPlate = null!;
    SceneObject challengePlate = null!;
    Image challengeIcon = null!;

    /// <summary>The icons of challenge stages, by chapter. After the last one they repeat.</summary>
    [FromTemplate]
    Sprite[] challengeIconSprites = [];

    /// <summary>The colours of the stage's name: for an ordinary stage, and for a challenge stage.</summary>
    [FromTemplate]
    SKColor[] detailColors = [];

    SpriteView enemy = null!;
    SceneObject needRoot = null!;
    VEMTextLabel needText = null!;
    SceneObject staminaIcon = null!;
    SpriteView itemCostIcon = null!;

    /// <summary>Slides the row in. The lower it is in the list, the longer it takes.</summary>
    public void Enter(int place)
    {
        entrance.Speed = 1 / (1 + Lag * place);
        entrance.Play();
    }

    protected override void Draw(QuestSubListItemModel row)
    {
        headerText.SetText(row.GetHeaderText());
        detailText.SetText(row.ItemDetail);
        detailText.SetColor(detailColors[row.IsChallengeQuest ? 1 : 0]);
        isLocked.SetActive(row.IsLocked);
        defaulPlate.SetActive(!row.IsChallengeQuest && !row.IsNext);
        nextPlate.SetActive(row.IsNext);
        challengePlate.SetActive(row.IsChallengeQuest);
        icon.Object.SetActive(!row.IsChallengeQuest && !row.IsLocked);
        icon.Sprite = Object.GetInParents<QuestCommonResourceSettings>()?.GetClearRankImage(row.Condition);
        challengeIcon.Object.SetActive(row.IsChallengeQuest && !row.IsLocked);
        challengeIcon.Sprite = challengeIconSprites[Math.Max(0, row.QuestNo - 1) % challengeIconSprites.Length];
        if (row.EnemyPicture > 0)
            enemy.UpdateRender(EnemyIcons.PicturePath(row.EnemyPicture)).Forget();
        else
            enemy.UpdateToBlank();
        DrawPrice(row);
    }

    void DrawPrice(QuestSubListItemModel row)
    {
        bool wantsItem = row.IsChallengeQuest && GameManager.Instance.SaveManager.PrefersChallengeItem;
        UnlockCostItemEntity? item = wantsItem && row.CostItem?.have_count >= row.CostItem?.cost_count ? row.CostItem : null;
        needRoot.SetActive(row.NeedValue > 0);
        needText.SetText($"{item?.cost_count ?? row.NeedValue}");
        staminaIcon.SetActive(item is null);
        if (item is null)
            itemCostIcon.UpdateToBlank();
        else
            itemCostIcon.UpdateRender(ItemModel.GetPath(item.illust_id, (int)ItemType.Item, (int)ItemThumbType.S)).Forget();
    }
}
