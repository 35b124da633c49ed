namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws mouths around the middle of the lips.</summary>
static class Mouths
{
    static readonly SKColor line = SKColor.Parse("#8a2f38"),
        throat = SKColor.Parse("#7e1f36"),
        gum = SKColor.Parse("#c94a5c"),
        tongue = SKColor.Parse("#ff9a94"),
        lip = SKColor.Parse("#ff8a84");

    /// <param name="red">How red the lips are.</param>
    public static void Draw(Sheet s, string word, float red)
    {
        switch (word)
        {
            case "soft":
                Shut(s, "-13.5,-4 -6.5,1.3 0,2.4 6.5,1.3 13.5,-4", red);
                break;
            case "calm":
                Shut(s, "-12.5,-3 -6,0.8 0,1.8 6,0.8 12.5,-3.4", red);
                break;
            case "level":
                Shut(s, "-11.5,-1 -4,0.7 4,0.7 11.5,-1.8", red);
                break;
            case "wry":
                Shut(s, "-10,-0.4 -4,1.5 3,1.4 8.5,-1 13,-5", red);
                break;
            case "dreamy":
                Shut(s, "-11.5,-3.6 -5.8,0.9 0,2 5.8,0.9 11.5,-3.6", red);
                break;
            case "beam":
                Shut(s, "-16,-5.5 -9,1.4 0,3.6 9,1.4 16,-5.5", red);
                break;
            case "smug":
                Shut(s, "-10,0.6 -3,2.8 4,2.2 10,-1.4 15,-6.5", red);
                break;
            case "cat":
                s.Stroke("-14,-4 -10,1.8 -4.5,2.4 0,-2 4.5,2.4 10,1.8 14,-4", line, 3.2f, 0.35f, 0.35f);
                Lip(s, 6, red);
                break;
            case "grin":
                Open(s, "-16,-5! -6,-1.6 6,-1.6 16,-5! 12.5,5.5 6,10.5 0,11.5 -6,10.5 -12.5,5.5", red, 8, teeth: true);
                break;
            case "fang":
                Open(s, "-14,-4.5! -5,-1.2 5,-1.2 14,-4.5! 11,5.5 5,10.5 0,11.5 -5,10.5 -11,5.5", red, 7.5f);
                Fang(s);
                break;
            case "open":
                Open(s, "-13.5,-5! -5,-1.8 5,-1.8 13.5,-5! 11.5,5 6.5,11.5 0,13.5 -6.5,11.5 -11.5,5", red, 8.5f);
                break;
            case "sweet":
                Open(s, "-9.5,-3.6! -3,-1.2 3,-1.2 9.5,-3.6! 7,4 3.5,7.6 0,8.4 -3.5,7.6 -7,4", red, 6);
                break;
            case "laugh":
                Open(s, "-19,-7.5! -7,-3.4 7,-3.4 19,-7.5! 16.5,5.5 9,14.5 0,17 -9,14.5 -16.5,5.5", red, 9.5f, teeth: true);
                break;
            case "oh":
                Open(s, "0,-6 5.2,-3.4 7,3.4 5.4,9.6 0,12 -5.4,9.6 -7,3.4 -5.2,-3.4", red, 8.5f);
                break;
            case "pout":
                Shut(s, "-13,6.5 -6.5,0.8 0,-0.8 6.5,0.8 13,6.5", red, 8.5f);
                break;
            case "wobble":
                s.Stroke("-15,5 -9.5,-1 -3.5,4.2 2.5,-1 8.5,4.2 15,1", line, 3, 0.4f, 0.3f);
                Lip(s, 9.5f, red);
                break;
            case "shy":
                s.Stroke("-10.5,-0.8 -5.5,1.4 -0.8,-0.2 4.5,1.5 10,-1.6", line, 3, 0.35f, 0.35f);
                Lip(s, 6.5f, red);
                break;
            case "grit":
                Grit(s);
                break;
            default:
                throw new InvalidDataException($"No mouth is called '{word}'.");
        }
    }

    /// <summary>Closed lips: a line with a soft upper lip above, and the shine of the lower one below.</summary>
    static void Shut(Sheet s, string points, float red, float below = 6.8f)
    {
        s.Glow(0, -1.6f, 9, 3, lip.Alpha(0.4f * red));
        s.Stroke(points, line, 3.2f, 0.3f, 0.3f);
        Lip(s, below, red);
    }

    static void Lip(Sheet s, float y, float red)
    {
        s.Glow(0, y - 1.6f, 8, 3.2f, lip.Alpha(0.6f * red));
        s.Glow(0.8f, y - 2, 2.8f, 1, SKColors.White.Alpha(0.9f * red));
    }

    static void Open(Sheet s, string shape, float red, float top, bool teeth = false)
    {
        using SKPath mouth = s.Closed(shape);
        s.Fill(mouth, Sheet.Gradient(mouth, throat, gum));
        s.Inside(mouth, () =>
        {
            using SKPath t = s.Closed($"-11,{top + 9} -7,{top - 0.6f} 0,{top - 2.8f} 7,{top - 0.6f} 11,{top + 9}");
            s.Fill(t, Sheet.Gradient(t, tongue, Tone.Mix(tongue, gum, 0.4f)));
            if (!teeth)
                return;
            using SKPath row = s.Closed("-20,-10! 20,-10! 16,-0.8! 8,1.4 0,2 -8,1.4 -16,-0.8!");
            s.Fill(row, SKColors.White);
        });
        s.Outline(mouth, line, 2.1f);
        SKRect box = mouth.TightBounds;
        s.Unbent.Glow(box.MidX, box.Bottom + 2.6f, 5.5f, 1.8f, lip.Alpha(0.45f * red));
    }

    static void Fang(Sheet s)
    {
        using SKPath tooth = s.Closed("4.8,-1.6! 11.4,-3.4! 9,4.2!");
        s.Fill(tooth, SKColors.White);
    }

    static void Grit(Sheet s)
    {
        using SKPath teeth = s.Closed("-14,-2.6! -6,-4.2 6,-4.2 14.5,-3.6! 13.5,4.6 6,7.2 -6,7.2 -13,5");
        s.Fill(teeth, SKColors.White);
        s.Stroke("-13,1.4 0,1.8 13.5,0.8", line.Alpha(0.55f), 1.8f, 0.8f, 0.8f);
        s.Outline(teeth, line, 2.2f);
    }
}
