/*
 * Checks and stores the name, comment and birthday in a player's ProfileBook. The check endpoints
 * report whether a text passes Name or Comment and change nothing. The change endpoints run the
 * same test again on the text they receive, so they don't depend on an earlier check, and Accept
 * turns a failure into a notice. A birthday can be set once.
 */
using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>Changes a player's name, comment and birthday.</summary>
sealed class ProfileTextEndpoints : IEndpoints
{
    const int LongestName = 12;
    const int LongestComment = 40;
    const int LeapYear = 2000;

    public void Add(EndpointTable table)
    {
        table.On<ProfilePlayerNameCheckRequest, ProfilePlayerNameCheckEntity>(ApiName.ProfileNameCheck, (_, request) =>
            new() { is_success = (Name(request.user_name) is not null).AsFlag() }
        );
        table.On<ProfileCommentCheckRequest, ProfileCommentCheckEntity>(ApiName.ProfileCommentCheck, (_, request) =>
            new() { is_success = (Comment(request.comment) is not null).AsFlag() }
        );
        table.On<ProfilePlayerNameChangeRequest, ProfilePlayerNameChangeEntity>(ApiName.ProfileNameChange, ChangeName);
        table.On<ProfileCommentChangeRequest, ProfileCommentChangeEntity>(ApiName.ProfileCommentChange, ChangeComment);
        table.On<ProfileSettingBirthdayRequest, ProfileSettingBirthdayEntity>(ApiName.ProfileSettingBirthday, SetBirthday);
    }

    /// <summary>
    /// Splitting into 1 part leaves a line break in the joined text, where the control character
    /// test refuses it.
    /// </summary>
    static string? Name(string sent) => Read(sent, LongestName, lines: 1);

    /// <summary>
    /// Splitting into 2 parts drops the first line break from the tested text, while a second one
    /// stays in and is refused. The break isn't counted: 20 characters, a break and 20 more pass as
    /// 40, and the break is kept in the stored comment.
    /// </summary>
    static string? Comment(string sent) => Read(sent, LongestComment, lines: 2);

    /// <returns>The plain text; null if it is not allowed.</returns>
    static string? Read(string sent, int longest, int lines)
    {
        if (PlayerText.Unescape(sent) is not { } text)
            return null;
        // Also finds a forbidden word that is split by a line break.
        string joined = string.Concat(text.Split('\n', lines));
        bool isBad =
            PlayerText.IsBlank(joined)
            || joined.Length > longest
            || joined.Any(char.IsControl)
            || FriendTable.Values.ForbiddenWords.Any(word => joined.Contains(word, StringComparison.OrdinalIgnoreCase));
        return isBad ? null : text;
    }

    /// <summary>
    /// The deed is recorded here, so callers must store the returned text. A text id of 0 is
    /// refused with the same notice as a bad text.
    /// </summary>
    static string Accept(Call call, string? text, int textId)
    {
        if (text is null || textId == 0)
            throw Refusal.Notice("禁止文字が含まれているため変更できませんでした");
        call.Did(DeedKind.ProfileEdited);
        return text;
    }

    static ProfilePlayerNameChangeEntity ChangeName(Call call, ProfilePlayerNameChangeRequest request)
    {
        string name = Accept(call, Name(request.user_name), request.text_id);
        call.Player.Get<ProfileBook>().Name = name;
        return new() { user_name = name };
    }

    static ProfileCommentChangeEntity ChangeComment(Call call, ProfileCommentChangeRequest request)
    {
        string comment = Accept(call, Comment(request.comment), request.text_id);
        call.Player.Get<ProfileBook>().Comment = comment;
        return new() { comment = comment };
    }

    static ProfileSettingBirthdayEntity SetBirthday(Call call, ProfileSettingBirthdayRequest request)
    {
        var profile = call.Player.Get<ProfileBook>();
        if (profile.Birthday is not null)
            throw Refusal.Notice("誕生日はすでに設定されています。");
        // The month is tested first because DaysInMonth throws for a month outside 1 to 12. In the
        // leap year 2000, 29 February passes and 30 February doesn't.
        if (request.month is < 1 or > 12 || request.day < 1 || request.day > DateTime.DaysInMonth(LeapYear, request.month))
            throw Refusal.Notice("無効な誕生日のため設定できませんでした");
        profile.Birthday = new DateOnly(LeapYear, request.month, request.day);
        call.Did(DeedKind.ProfileEdited);
        return new() { birthday = profile.Birthday.Value.AsBirthday() };
    }
}
