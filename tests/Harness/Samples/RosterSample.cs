/*
 * Turns a fixed cast into unit models and shows them in the UnitListView above it. Fill makes one
 * row for each cast entry, and Member derives the row's id, stats and marks from its place alone.
 * The order of the cast therefore decides which character gets which values.
 */
using VEM.Character;
using VEM.Network.Domain;
using VEM.Widgets;

namespace VEM.Harness;

/// <summary>Fills the surrounding list with characters, for screenshots of templates.</summary>
public sealed class RosterSample : Sample
{
    static readonly (string Name, string Title)[] cast =
    [
        ("陽ノ瀬 あかり", "暁の見習い勇者"),
        ("汐森 るり", "雫の巫女"),
        ("鳴瀬 こはく", "いなずま狐"),
        ("白凪 ましろ", "白銀の聖盾騎士"),
        ("月夜野 くれは", "宵の魔女"),
        ("焔木 じん", "紅蓮の熱血拳士"),
        ("霧羽 しおん", "霧の図書館の司書"),
        ("雲雀野 うた", "雷鳴ステージの歌姫"),
        ("天羽 そら", "ひだまりの小さな天使"),
    ];

    /// <summary>Whether the rows show the marks that a character can have in a team's list. Each row shows a different one.</summary>
    public bool Marks { get; set; }

    protected override void Fill()
    {
        var model = new ListModel(CustomeEventType.Click);
        model.SetListItems([.. cast.Select((_, place) => Member(place))]);
        UnitListView panel = Above<UnitListView>();
        panel.InitializeList(model, verpos: 1);
        panel.UpdateCursor(charaId: 0, index: 0);
    }

    UnitModel Member(int place)
    {
        // The ids run from 1001001 for the first character to 1009001 for the ninth, and serve as
        // illustration ids too.
        int id = 1001001 + 1000 * place;
        // Power falls by 1730 a row, from 18420 to 4580, so the rows already stand in descending
        // order of power. Rarity drops every second row, from 5 to 1; an eleventh character would
        // get 0. The notice flag of the third row is set even without Marks.
        UnitModel unit = UnitModel.Of(
            new UnitEntity
            {
                unit_id = id,
                unit_illust_id = id,
                character_name = cast[place].Name,
                unit_name = cast[place].Title,
                rarity = 5 - place / 2,
                max_rarity = 5,
                core_lv = Math.Max(0, 3 - place),
                attr_type = place % 5 + 1,
                role = place * 2 % 5 + 1,
                camp = place % 3 + 1,
                power = 18420 - 1730 * place,
                notice_flg = place == 2 ? 1 : 0,
            },
            UnitSortType.Power
        );
        if (!Marks)
            return unit;
        // From here on, places count from 0. Place 2 combines several marks, while places 7 and 8
        // stay plain.
        unit.IsSelect = place == 0;
        unit.Assigned = place is 1 or 2;
        unit.ChangeTarget = place == 2;
        unit.IsRental = place == 2;
        unit.IsUsed = place == 3;
        unit.IsProhibited = place == 4;
        unit.EffectRate = place == 5 ? 50 : 0;
        if (place == 6)
            unit.ThemeEventBuffList = [new() { effect_type = 1, effect_value = 1250 }, new() { effect_type = 2, effect_value = 500 }];
        return unit;
    }
}
