namespace VEM.ContentBuilding.Portraits;

/// <summary>Draws mouths around the middle of the lips.</summary>
static class Mouths
{
    static readonly SKColor Line = SKColor.Parse("#7d2f3c");
    static readonly SKColor Inside = SKColor.Parse("#a8324a");
    static readonly SKColor Tongue = SKColor.Parse("#ff8f8f");

    public static void Draw(Sheet s, string word)
    {
        switch (word)
        {
            case "soft":
                s.Stroke("-12,-3.5 -5,2 5,2 12,-3.5", Line, 2.9f, 0.4f, 0.4f);
                Lip(s, 7);
                break;
            case "calm":
                s.Stroke("-9,-0.6 0,1.8 9,-1.6", Line, 2.8f, 0.4f, 0.3f);
                Lip(s, 7);
                break;
            case "smug":
                s.Stroke("-10,1 0,3 9,-1 15,-6", Line, 2.9f, 0.3f, 0.5f);
                Lip(s, 8);
                break;
            case "cat":
                s.Stroke("-13,-3 -9,2 -4,2 0,-2 4,2 9,2 13,-3", Line, 2.6f, 0.4f, 0.4f);
                break;
            case "grin":
                Open(s, "-15,-4! -6,-0.5 6,-0.5 15,-4! 11,7 0,11.5 -11,7", 7.5f, teeth: true);
                break;
            case "fang":
                Open(s, "-14,-3.5! -5,-0.5 5,-0.5 14,-3.5! 10,7 0,11 -10,7", 7.5f);
                Fang(s);
                break;
            case "open":
                Open(s, "-14,-4! -6,-1 6,-1 14,-4! 12,8 0,14 -12,8", 8);
                break;
            case "laugh":
                Open(s, "-16,-4! -6,-2 6,-2 16,-4! 13,9 0,16 -13,9", 9, teeth: true);
                break;
            case "oh":
                Open(s, "0,-5 5,-2 6,4 4,9 0,11 -4,9 -6,4 -5,-2", 8, lip: false);
                break;
            case "pout":
                s.Stroke("-9,5 -4,0 4,0 9,5", Line, 3, 0.4f, 0.4f);
                Lip(s, 10);
                break;
            case "wobble":
                s.Stroke("-13,5 -8,0 -3,4.5 2,0 7,4.5 13,2", Line, 2.7f, 0.5f, 0.4f);
                Lip(s, 10);
                break;
            case "shy":
                s.Stroke("-8,1 -4,-1.5 0,1.5 4,-1.5 8,1", Line, 2.6f, 0.4f, 0.4f);
                break;
            case "grit":
                Grit(s);
                break;
            default:
                throw new InvalidDataException($"No mouth is called '{word}'.");
        }
    }

    static void Lip(Sheet s, float y)
    {
        s.Glow(0, y - 2.6f, 6.5f, 2.4f, SKColor.Parse("#ff8f8a").Alpha(0.4f));
        s.Glow(0.6f, y - 2.8f, 2.2f, 0.9f, SKColors.White.Alpha(0.85f));
        s.Stroke($"-4,{y} 0,{y + 0.8f} 4,{y}", Line.Alpha(0.28f), 1.8f);
    }

    static void Open(Sheet s, string shape, float tongue, bool teeth = false, bool lip = true)
    {
        using SKPath mouth = s.Closed(shape);
        s.Fill(mouth, Inside);
        s.Inside(mouth, () =>
        {
            using SKPath t = s.Closed($"-10,{tongue + 8} -6,{tongue - 1} 0,{tongue - 2.4f} 6,{tongue - 1} 10,{tongue + 8}");
            s.Fill(t, Tongue);
            if (!teeth)
                return;
            using SKPath row = s.Closed("-16,-8! 16,-8! 14,1! 0,2.6 -14,1!");
            s.Fill(row, SKColors.White);
        });
        s.Outline(mouth, Line, 1.9f);
        if (lip)
            s.Stroke("-3.5,17 0,17.8 3.5,17", Line.Alpha(0.2f), 1.8f);
    }

    static void Fang(Sheet s)
    {
        using SKPath tooth = s.Closed("5.5,-0.9! 11.5,-2.4! 9.4,4.4!");
        s.Fill(tooth, SKColors.White);
    }

    static void Grit(Sheet s)
    {
        using SKPath teeth = s.Closed("-11,-1! -4,-3 5,-3 12,-2! 11,4 4,6 -5,6 -10,4");
        s.Fill(teeth, SKColors.White);
        s.Stroke("-10,1.8 0,1.6 11,1.2", Line.Alpha(0.6f), 1.4f, 0.8f, 0.8f);
        s.Outline(teeth, Line, 2);
    }
}
