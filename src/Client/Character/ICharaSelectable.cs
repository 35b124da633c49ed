namespace VEM.Character;

/// <summary>What the detail pages of characters and sisters need of a scene that hosts them.</summary>
public interface ICharaSelectable
{
    /// <summary>Who is shown.</summary>
    ReadOnlyReactiveProperty<int> UnitId { get; }

    /// <summary>Those whom the page turns through, as the list showed them.</summary>
    IReadOnlyList<int> SelectCharaUnitIds { get; set; }
    IReadOnlyList<SisterRequestEntity> SelectCharaSisterIds { get; set; }

    /// <summary>The page's tabs, once <see cref="InitializeCharaDetailTab"/> has chosen them.</summary>
    TabModel? CharaDetailTab { get; }

    void SetUnitIdValue(int unitId);

    /// <summary>Whether the player has looked at somebody since the scene was entered.</summary>
    bool HasShown(int unitId);

    /// <summary>Chooses the tabs of the kind that is shown. Each kind's are made once, so that they keep their selection.</summary>
    void InitializeCharaDetailTab(Func<TabModel> makeTabs);

    /// <summary>The header's title for the sub-screen that is shown.</summary>
    TextType GetCharaDetailScreenNameType();
}
