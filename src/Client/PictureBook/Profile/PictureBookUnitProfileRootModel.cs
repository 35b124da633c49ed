namespace VEM.PictureBook;

/// <summary>The character whose profile is shown. The selected tab stays the same when the player switches to another character.</summary>
public sealed class PictureBookUnitProfileRootModel : ModelBase
{
    /// <summary>The names of the animations, by type. The first type is 1.</summary>
    static readonly string[] directionNames = ["通常攻撃1", "通常攻撃2", "EXスキル", "変身シーン"];

    /// <summary>
    /// The character's data. It is the same object as in the picture book, so marks that are removed here disappear from the list of
    /// characters too.
    /// </summary>
    public PictureBookUnitEntity Entity { get; private set; } = new();
    public UnitModel Unit { get; } = new();
    public PictureBookProfileTab SelectTab { get; set; }

    /// <summary>
    /// The rows of the voices. They are kept when a voice starts or ends, because new rows would lose a touch that hasn't ended yet.
    /// </summary>
    ListModel? voiceRows;

    /// <summary>The index of the voice that is playing; null for none.</summary>
    public int? PlayingVoice
    {
        get;
        set
        {
            field = value;
            foreach (var row in voiceRows?.ListItems.Cast<PictureBookUnitProfileListItemModel>() ?? [])
                row.IsPlaying = row.GetIdValue() == value;
        }
    }

    public void InjectUnit(PictureBookUnitEntity entity)
    {
        (Entity, voiceRows) = (entity, null);
        Unit.InjectProfileData(entity);
    }

    public TabModel Tabs()
    {
        var tabs = TabModel.Of(["ボイス", "演出"], (int)SelectTab);
        foreach (TabItemModel tab in tabs.GetTabsValue().Cast<TabItemModel>())
            tab.SetBadge(HasNotice((PictureBookProfileTab)tab.Id));
        return tabs;
    }

    public ListModel VoiceRows() =>
        voiceRows ??= ListModel.OfClickable(
            Entity.voice_list.Select(
                (voice, index) =>
                    new PictureBookUnitProfileListItemModel(index)
                    {
                        Text = voice.voice_name,
                        LockText = voice.is_unlock.IsSet() ? null : voice.unlock_condition,
                        IsNew = voice.notice_flg.IsSet(),
                        IsPlaying = index == PlayingVoice,
                    }
            )
        );

    public ListModel DirectionRows() =>
        ListModel.OfClickable(
            Entity.direction_list.Select(
                (direction, index) =>
                    new PictureBookUnitProfileListItemModel(index)
                    {
                        Text = directionNames.ElementAtOrDefault(direction.direction_type - 1) ?? "",
                        LockText = direction.is_unlock.IsSet() ? null : direction.unlock_condition,
                        IsNew = direction.notice_flg.IsSet(),
                        CharacterId = Entity.unit_id,
                    }
            )
        );

    /// <summary>The request that reports the selected tab as seen; null if nothing on it is new.</summary>
    public PictureBookUnitNoticeRequest? Notice =>
        HasNotice(SelectTab) ? new PictureBookUnitNoticeRequest { unit_id = Entity.unit_id, check_type = (int)SelectTab + 1 } : null;

    /// <summary>Removes the marks for new entries from the selected tab.</summary>
    public void TakeNotice()
    {
        if (SelectTab == PictureBookProfileTab.Voice)
        {
            Entity.voice_notice_flg = 0;
            Array.ForEach(Entity.voice_list, voice => voice.notice_flg = 0);
            voiceRows = null;
        }
        else
        {
            Entity.direction_notice_flg = 0;
            Array.ForEach(Entity.direction_list, direction => direction.notice_flg = 0);
        }
        Entity.notice_flg = Enum.GetValues<PictureBookProfileTab>().Any(HasNotice) ? 1 : 0;
    }

    bool HasNotice(PictureBookProfileTab tab) =>
        (tab == PictureBookProfileTab.Voice ? Entity.voice_notice_flg : Entity.direction_notice_flg) > 0;
}
