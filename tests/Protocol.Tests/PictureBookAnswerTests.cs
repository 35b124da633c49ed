/*
 * Reads one JSON answer holding three books, for units, equipment and albums, and checks a deep
 * value in each. The books are parallel lists under result with different entry types, so each is
 * followed by its own path. Shared names such as illust_id or parameter_list are matched within
 * their own object.
 */
using Xunit;

namespace VEM.Network.Domain.Tests;

/// <summary>Tests that the server's answers are read correctly.</summary>
public sealed class PictureBookAnswerTests
{
    [Fact]
    public void Picture_book()
    {
        var book = WireJson
            .Read<PictureBookListRepository>(
                """
                {"result":{"unit_notice_flg":1,"unit_book_list":[{"camp":2,"unit_count":3,"max_unit_count":9,
                "unit_list":[{"unit_id":1002,"constellation":12,"voice_list":[{"voice_id":"v7","is_unlock":1}],
                "direction_list":[{"direction_type":4,"cut_in_pattern":2}]}]}],
                "equip_book_list":[{"equip_part":1,"equip_list":[{"equip_id":50,"max_resonance_count":3,
                "phase_status_list":[{"phase":1},{"phase":2},{"phase":3,"max_lv":80,"parameter_list":[{"parameter_type":1,
                "parameter_value":500}]}]}]}],
                "album_book_list":[{"still_type":2,"still_list":[{"still_id":4,"illust_id":"st_4","is_get":1}]}]}}
                """
            )
            .result;
        PictureBookUnitEntity unit = book.unit_book_list[0].unit_list[0];
        // unit_count is 3 although unit_list holds one unit, so the count must be read from its
        // key and not taken from the list length.
        Assert.Equal(
            (2, 3, 9, 12),
            (book.unit_book_list[0].camp, book.unit_book_list[0].unit_count, book.unit_book_list[0].max_unit_count, unit.constellation)
        );
        Assert.Equal(
            ("v7", 4, 2),
            (unit.voice_list[0].voice_id, unit.direction_list[0].direction_type, unit.direction_list[0].cut_in_pattern)
        );
        // Index 2 is the entry with phase 3, the only one with max_lv and parameters. The shorter
        // entries before it must keep their places, or this index would miss it.
        PictureBookEquipPhaseStatusEntity last = book.equip_book_list[0].equip_list[0].phase_status_list[2];
        Assert.Equal((80, 500), (last.max_lv, last.parameter_list[0].parameter_value));
        Assert.Equal(
            (2, "st_4", 1),
            (
                book.album_book_list[0].still_type,
                book.album_book_list[0].still_list[0].illust_id,
                book.album_book_list[0].still_list[0].is_get
            )
        );
    }
}
