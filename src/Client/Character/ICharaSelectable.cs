namespace VEM.Character;

/// <summary>What the detail screens of characters and sisters need from the model of their scene.</summary>
public interface ICharaSelectable
{
    /// <summary>The id of the character or sister that is shown.</summary>
    ReadOnlyReactiveProperty<int> UnitId { get; }

    /// <summary>The ids that the player can reach with the arrows, in the order of the list.</summary>
    IReadOnlyList<int> SelectCharaUnitIds { get; set; }
    IReadOnlyList<SisterRequestEntity> SelectCharaSisterIds { get; set; }

    /// <summary>The tabs of the detail screen; null until <see cref="InitializeCharaDetailTab"/> was called.</summary>
    TabModel? CharaDetailTab { get; }

    void SetUnitIdValue(int unitId);

    /// <summary>Returns whether the player has looked at this character or sister since the scene was opened.</summary>
    bool HasShown(int unitId);

    /// <summary>
    /// Prepares the tabs for characters or for sisters. The tabs of each kind are created only once, so that the selected tab is kept.
    /// </summary>
    void InitializeCharaDetailTab(Func<TabModel> makeTabs);

    /// <summary>Returns the header's title for the current sub-screen.</summary>
    TextType GetCharaDetailScreenNameType();
}
