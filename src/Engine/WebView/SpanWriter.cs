using System.Text;

namespace VEM.Engine;

/// <summary>Collects the parts of one text, and treats white space like browsers: any amount of it is one space.</summary>
sealed class SpanWriter
{
    readonly List<PageSpan> spans = [];
    readonly StringBuilder piece = new();
    (bool Bold, bool Small, string? Link) look;
    char last = '\n';
    bool isSpaceDue;
    bool isLineEnd;

    public void Write(string text, bool isBold, bool isSmall, string? link, bool keepsSpace)
    {
        if (look != (isBold, isSmall, link))
            EndPiece();
        look = (isBold, isSmall, link);
        foreach (char c in text)
        {
            if (keepsSpace && c != '\r')
                Put(c);
            else if (c is ' ' or '\t' or '\n' or '\r' or '\f')
                (isSpaceDue, isLineEnd) = (true, isLineEnd || c == '\n');
            else
                PutWord(c);
        }
    }

    void PutWord(char c)
    {
        // Between Japanese characters, line breaks in the source are not spaces.
        bool isDropped = last == '\n' || (isLineEnd && (IsWide(last) || IsWide(c)));
        if (isSpaceDue && !isDropped)
            piece.Append(' ');
        (isSpaceDue, isLineEnd) = (false, false);
        Put(c);
    }

    void Put(char c)
    {
        bool isFirst = piece.Length == 0 && spans.Count == 0;
        if (c != '\n' || !isFirst)
            piece.Append(c);
        last = c;
    }

    static bool IsWide(char c) => c >= 0x2E80;

    public void Break()
    {
        (isSpaceDue, isLineEnd) = (false, false);
        Put('\n');
    }

    void EndPiece()
    {
        // A space between two styles belongs to the first one, so that links don't begin with a space.
        if (piece.Length > 1 && piece[0] == ' ' && spans.Count > 0)
        {
            spans[^1] = spans[^1] with { Text = spans[^1].Text + ' ' };
            piece.Remove(0, 1);
        }
        if (piece.Length > 0)
            spans.Add(new PageSpan(piece.ToString(), look.Bold, look.Small, look.Link));
        piece.Clear();
    }

    /// <summary>Returns the text and starts the next one. The result is empty if the text only consists of line breaks.</summary>
    public List<PageSpan> Take()
    {
        EndPiece();
        List<PageSpan> taken = [.. spans];
        spans.Clear();
        isSpaceDue = false;
        isLineEnd = false;
        last = '\n';
        while (taken.Count > 0 && taken[^1].Text.TrimEnd('\n') is var rest && rest.Length < taken[^1].Text.Length)
        {
            taken[^1] = taken[^1] with { Text = rest };
            if (rest.Length > 0)
                break;
            taken.RemoveAt(taken.Count - 1);
        }
        return taken;
    }
}
